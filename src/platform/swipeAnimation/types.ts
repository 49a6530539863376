import type { ViewStyle } from 'react-native'

/** Shows again and again how to swipe up. */
export type SwipeAnimationProps = {
  /** The address of the station's vector animation. */
  url: string
  style?: Pick<ViewStyle, 'width' | 'height'>
}
