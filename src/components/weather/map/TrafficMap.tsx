import { useMemo } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { NonInteractiveWrapper } from '@/components/kit/NonInteractiveWrapper'
import { PressableOverlay } from '@/components/kit/PressableOverlay'
import { MapView, type MapViewProps } from '@/platform/map'

type TrafficMapProps = Partial<MapViewProps> & {
  latitude: number
  longitude: number
  /** How much of the earth is seen, in degrees. */
  latitudeDelta?: number
  longitudeDelta?: number
  /** Makes the whole map one button. */
  onPress?: () => void
  interactive?: boolean
  containerStyle?: StyleProp<ViewStyle>
}

/** A map with the traffic of this moment; other properties go on to the map itself. */
export function TrafficMap({
  latitude,
  longitude,
  latitudeDelta = 0.15,
  longitudeDelta = 0.15,
  onPress,
  interactive = true,
  containerStyle,
  testID = 'traffic-map',
  ...mapProps
}: TrafficMapProps) {
  const region = useMemo(
    () => ({ latitude, longitude, latitudeDelta, longitudeDelta }),
    [latitude, longitude, latitudeDelta, longitudeDelta],
  )
  const Wrapper = interactive ? PressableOverlay : NonInteractiveWrapper

  return (
    <View className="h-full w-full" style={StyleSheet.flatten(containerStyle)}>
      <Wrapper enabled={!!onPress} onPress={onPress} testID={`${testID}/overlay`}>
        <MapView testID={`${testID}/map-view`} region={region} showsTraffic {...mapProps} />
      </Wrapper>
    </View>
  )
}
