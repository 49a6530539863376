import LottieView from 'lottie-react-native'
import { localAddress } from '../localServices/localAddress'
import type { SwipeAnimationProps } from './types'

export const SwipeAnimation = ({ url, style }: SwipeAnimationProps) => (
  <LottieView source={{ uri: localAddress(url) }} autoPlay loop style={style} />
)
