import { useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import { scheduleOnRN } from 'react-native-worklets'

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
  const press = useMemo(
    () =>
      Gesture.Tap()
        .enabled(width > 0 && duration > 0)
        .hitSlop(8)
        .onEnd(({ x }) => scheduleOnRN(onSeek, Math.max(0, Math.min(1, x / width)) * duration)),
    [width, duration, onSeek],
  )
  return (
    <GestureDetector gesture={press}>
      <View
        accessibilityRole="progressbar"
        accessibilityValue={{ min: 0, max: Math.round(duration), now: Math.round(elapsed) }}
        style={styles.bar}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      >
        <View style={[styles.track, { backgroundColor: trackColor }]}>
          <View style={[styles.fill, { width: `${share * 100}%`, backgroundColor: color }]} />
        </View>
        <View style={[styles.thumb, { left: `${share * 100}%`, backgroundColor: color }]} />
      </View>
    </GestureDetector>
  )
}

const styles = StyleSheet.create({
  bar: { height: 15, justifyContent: 'center' },
  track: { height: 4, borderRadius: 2 },
  fill: { height: 4, borderRadius: 2 },
  thumb: {
    position: 'absolute',
    width: 14,
    height: 14,
    marginLeft: -7,
    borderRadius: 7,
  },
})
