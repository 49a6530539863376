/*
 * Plays the station's vector animation in an endless loop, starting by itself once loaded.
 */
import LottieView from 'lottie-react-native'
import { toNetworkUrl } from '../networkUrl'
import type { SwipeAnimationProps } from './types'

export const SwipeAnimation = ({ url, style }: SwipeAnimationProps) => (
  <LottieView source={{ uri: toNetworkUrl(url) }} autoPlay loop style={style} />
)
