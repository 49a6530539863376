/*
 * Animates the height of a few bars, each with its own Reanimated shared value. A change of
 * `isActive` reruns the effect in every bar, which replaces the running animation with either an
 * endless wave or one last move to the resting height. The wave itself needs no further React
 * renders, because the animated style reads the shared value.
 */
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated'

/** Lowest and highest height of each bar, and how long it rises and falls in milliseconds. */
const BARS = [
  { from: 7.6, to: 16.3, rise: 350, fall: 250 },
  { from: 3.3, to: 9.8, rise: 300, fall: 300 },
  { from: 7.6, to: 22.8, rise: 350, fall: 250 },
  { from: 7.6, to: 22.8, rise: 500, fall: 350 },
  { from: 3.3, to: 9.8, rise: 450, fall: 400 },
  { from: 7.6, to: 16.3, rise: 250, fall: 250 },
]
const RESTING = 3.3

type BarProps = (typeof BARS)[number] & { color: string; isActive: boolean }

function Bar({ from, to, rise, fall, color, isActive }: BarProps) {
  const height = useSharedValue(from)
  useEffect(() => {
    const up = () => withTiming(to, { duration: rise })
    const down = () => withTiming(from, { duration: fall })
    // Going down to `from` first matters after a rest: the repeat returns to the value it began
    // with, so a bar with `from` 7.6 would otherwise jump to 3.3 at each cycle.
    height.set(
      isActive
        ? withSequence(down(), withRepeat(withSequence(up(), down()), -1))
        : withTiming(RESTING, { duration: (fall * 2) / 3 }),
    )
  }, [height, from, to, rise, fall, isActive])
  const moving = useAnimatedStyle(() => ({ height: height.get() }))
  return <Animated.View style={[styles.bar, { backgroundColor: color }, moving]} />
}

/** Six bars that rise and fall while the narration plays, and stop while it is paused. */
export const WaveAnimation = ({ color, isActive }: { color: string; isActive: boolean }) => (
  <View style={styles.wave} testID="wave-animation">
    {BARS.map((bar, index) => (
      <Bar key={index} {...bar} color={color} isActive={isActive} />
    ))}
  </View>
)

const styles = StyleSheet.create({
  wave: { width: 25, height: 25, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
  bar: { width: 2.2, borderRadius: 1.1 },
})
