import type { TextStyle } from 'react-native'

/** Text shadow that keeps white text readable on images of fog and snow. */
export const textOnSky: TextStyle = {
  textShadowColor: 'rgba(0, 0, 0, 0.45)',
  textShadowOffset: { width: 0, height: 1 },
  textShadowRadius: 4,
}
