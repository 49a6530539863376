import type { ViewStyle } from 'react-native'

/** Props of a repeating animation that shows how to swipe up. */
export type SwipeAnimationProps = {
  /** URL of the station's vector animation. */
  url: string
  style?: Pick<ViewStyle, 'width' | 'height'>
}
