/*
 * Fills the screen with the weather or the traffic map, both centered on the same coordinates.
 */
import { View } from 'react-native'
import { TrafficMap, WeatherMapWithKeys } from '@/components/weather/map'
import { MAP_TYPES, type MapType } from '@/data/weather'

type MapScreenProps = { type?: MapType; latitude: number; longitude: number; zoomLevel: string }

/**
 * Without a type, only the background shows. The zoom level is taken out of the rest props, so
 * only the weather map gets it.
 */
export const MapScreen = ({ type, zoomLevel, ...center }: MapScreenProps) => (
  <View testID="map-screen" className="h-full w-full bg-background">
    {type === MAP_TYPES.WEATHER && (
      <WeatherMapWithKeys {...center} zoomLevel={zoomLevel} testID="map-screen/WeatherMap" />
    )}
    {type === MAP_TYPES.TRAFFIC && <TrafficMap {...center} testID="map-screen/TrafficMap" />}
  </View>
)
