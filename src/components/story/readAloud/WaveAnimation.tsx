import { StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'

/** Height at rest and at the top of each bar, and how long one rise and fall take in milliseconds. */
const BARS = [
  { from: 7.6, to: 16.3, duration: 600 },
  { from: 3.3, to: 9.8, duration: 600 },
  { from: 7.6, to: 22.8, duration: 600 },
  { from: 7.6, to: 22.8, duration: 850 },
  { from: 3.3, to: 9.8, duration: 850 },
  { from: 7.6, to: 16.3, duration: 500 },
]
const RESTING = 3.3

/** Six bars that rise and fall while a story is read, and lie still while it is paused. */
export const WaveAnimation = ({ color, isActive }: { color: string; isActive: boolean }) => (
  <View style={styles.wave} testID="wave-animation">
    {BARS.map(({ from, to, duration }, index) => (
      <Animated.View
        key={index}
        style={[
          styles.bar,
          { backgroundColor: color, height: RESTING },
          isActive && {
            animationName: { '0%': { height: from }, '50%': { height: to }, '100%': { height: from } },
            animationDuration: duration,
            animationIterationCount: 'infinite',
            animationTimingFunction: 'ease-in-out',
          },
        ]}
      />
    ))}
  </View>
)

const styles = StyleSheet.create({
  wave: { width: 25, height: 25, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
  bar: { width: 2.2, borderRadius: 1.1 },
})
