import { View } from 'react-native'
import Animated from 'react-native-reanimated'
import type { SwipeAnimationProps } from './types'

/** Browsers can't play the station's animation, so a moving fingertip replaces it. */
export const SwipeAnimation = ({ style }: SwipeAnimationProps) => (
  <View style={[{ alignItems: 'center', justifyContent: 'flex-end' }, style]}>
    <Animated.View
      style={{
        width: 28,
        height: 28,
        borderRadius: 14,
        borderWidth: 3,
        borderColor: '#FFF',
        backgroundColor: 'rgba(255, 255, 255, 0.55)',
        animationName: {
          '0%': { opacity: 0, transform: [{ translateY: 0 }] },
          '20%': { opacity: 1, transform: [{ translateY: 0 }] },
          '75%': { opacity: 1, transform: [{ translateY: -78 }] },
          '100%': { opacity: 0, transform: [{ translateY: -78 }] },
        },
        animationDuration: '2s',
        animationIterationCount: 'infinite',
        animationTimingFunction: 'ease-in-out',
      }}
    />
  </View>
)
