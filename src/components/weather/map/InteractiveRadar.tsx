/*
 * Wraps the radar map in `LatestPicture`, which supplies its load callback and tells whether this
 * copy is the one shown. The map has no controls here, and a tap anywhere on it navigates to the
 * map screen with the weather type.
 */
import { memo, useCallback } from 'react'
import { View } from 'react-native'
import { MAP_TYPES } from '@/data/weather'
import { SCREENS, useAppNavigation } from '@/navigation'
import { Locators } from '@/theme/Locators'
import { LatestPicture } from '../LatestPicture'
import { WeatherMapWithKeys } from './WeatherMapWithKeys'

type InteractiveRadarProps = {
  latitude: number
  longitude: number
  weatherMapZoomLevel: string
  testID?: string
}

/** Preview of the radar map. A tap opens the full-screen map, which can be moved. */
export const InteractiveRadar = memo(function InteractiveRadar({
  latitude,
  longitude,
  weatherMapZoomLevel,
  testID = 'interactive-radar',
}: InteractiveRadarProps) {
  const navigation = useAppNavigation()
  // Keeps its identity until `navigation` changes, so the map doesn't get a new handler on each
  // render.
  const openMap = useCallback(
    () => navigation.navigate(SCREENS.WEATHER_MAP, { type: MAP_TYPES.WEATHER }),
    [navigation],
  )

  // Just the shown copy carries the caller's test ID, so a test can't mistake a map that is still
  // waiting for the visible one.
  return (
    <View testID={Locators.InteractiveRadarContent} className="h-56 w-full">
      <LatestPicture>
        {({ isShown, onLoad }) => (
          <WeatherMapWithKeys
            latitude={latitude}
            longitude={longitude}
            zoomLevel={weatherMapZoomLevel}
            hideUI
            onPress={openMap}
            onLoad={onLoad}
            testID={isShown ? `${testID}/weather-map` : 'next-weather-map'}
          />
        )}
      </LatestPicture>
    </View>
  )
})
