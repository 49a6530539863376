import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'

type NarrationProgressProps = {
  elapsed: number
  duration: number
  color: string
  trackColor: string
  onSeek(seconds: number): void
}

/** How far the narration is; a press leads to another moment. */
export function NarrationProgress({ elapsed, duration, color, trackColor, onSeek }: NarrationProgressProps) {
  const [width, setWidth] = useState(0)
  const share = duration > 0 ? Math.min(1, elapsed / duration) : 0
  return (
    <Pressable
      accessibilityRole="progressbar"
      accessibilityValue={{ min: 0, max: Math.round(duration), now: Math.round(elapsed) }}
      disabled={duration === 0}
      hitSlop={8}
      style={styles.bar}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onPress={({ nativeEvent }) => width > 0 && onSeek((nativeEvent.locationX / width) * duration)}
    >
      <View style={[styles.track, { backgroundColor: trackColor }]}>
        <View style={[styles.fill, { width: `${share * 100}%`, backgroundColor: color }]} />
      </View>
      <View style={[styles.thumb, { left: `${share * 100}%`, backgroundColor: color }]} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  bar: { height: 15, justifyContent: 'center' },
  // A press tells its place in the bar, not in these.
  track: { height: 4, borderRadius: 2, pointerEvents: 'none' },
  fill: { height: 4, borderRadius: 2 },
  thumb: {
    position: 'absolute',
    width: 14,
    height: 14,
    marginLeft: -7,
    borderRadius: 7,
    pointerEvents: 'none',
  },
})
