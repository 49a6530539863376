/*
 * Shows a traffic map around a coordinate, inside a wrapper that controls touches. The region is
 * computed from the props, and `interactive` picks the wrapper.
 */
import { useMemo } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { NonInteractiveWrapper } from '@/components/kit/NonInteractiveWrapper'
import { PressableOverlay } from '@/components/kit/PressableOverlay'
import { MapView, type MapViewProps } from '@/platform/map'

type TrafficMapProps = Partial<MapViewProps> & {
  latitude: number
  longitude: number
  /** Size of the visible area, in degrees. */
  latitudeDelta?: number
  longitudeDelta?: number
  /** Turns the whole map into a button. */
  onPress?: () => void
  interactive?: boolean
  containerStyle?: StyleProp<ViewStyle>
}

/** Map with the current traffic. Passes all other props to the `MapView`. */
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
  // Memoized so that the `MapView` gets the same object until one of the four numbers changes.
  const region = useMemo(
    () => ({ latitude, longitude, latitudeDelta, longitudeDelta }),
    [latitude, longitude, latitudeDelta, longitudeDelta],
  )
  // The overlay is enabled just when there is an `onPress`. Changing `interactive` swaps the
  // component type, so React remounts the map.
  const Wrapper = interactive ? PressableOverlay : NonInteractiveWrapper

  // `mapProps` come last, so a `region` or `showsTraffic` among them replaces the value set here.
  return (
    <View className="h-full w-full" style={StyleSheet.flatten(containerStyle)}>
      <Wrapper enabled={!!onPress} onPress={onPress} testID={`${testID}/overlay`}>
        <MapView testID={`${testID}/map-view`} region={region} showsTraffic {...mapProps} />
      </Wrapper>
    </View>
  )
}
