import LottieView from 'lottie-react-native'
import { networkAddress } from '../networkAddress'
import type { SwipeAnimationProps } from './types'

export const SwipeAnimation = ({ url, style }: SwipeAnimationProps) => (
  <LottieView source={{ uri: networkAddress(url) }} autoPlay loop style={style} />
)
