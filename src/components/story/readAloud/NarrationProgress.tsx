/*
 * Converts the narration's position into a share of the bar's width, and touches on the bar back
 * into seconds. While the thumb is dragged, a local position replaces `elapsed` in the drawing.
 * `onSeek` is called when a tap or drag ends, not during the movement.
 */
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

/** Progress bar of the narration. The reader can tap it or drag the thumb to seek. */
export function NarrationProgress({ elapsed, duration, color, trackColor, onSeek }: NarrationProgressProps) {
  // Width of the bar in points, 0 until its first layout.
  const [width, setWidth] = useState(0)
  /** Position in seconds to which the reader is dragging the thumb. */
  const [draggedTo, setDraggedTo] = useState<number>()
  // 30 of 120 seconds gives 0.25, so the fill takes up 25% and the thumb sits there. The limit of
  // 1 keeps the thumb on the bar if `elapsed` exceeds `duration`, and an unknown duration of 0
  // gives 0 instead of a division by zero.
  const share = duration > 0 ? Math.min(1, (draggedTo ?? elapsed) / duration) : 0
  const gesture = useMemo(() => {
    // Seeking stays off until both numbers are known, which also keeps `secondsAt` from dividing
    // by a width of 0.
    const isEnabled = width > 0 && duration > 0
    const secondsAt = (x: number) => {
      'worklet'
      // A touch can lie outside the bar, because of `hitSlop` or a long drag. With a width of 300
      // and a duration of 120, x 75 gives 30 seconds and x -5 gives 0.
      return Math.max(0, Math.min(1, x / width)) * duration
    }
    const press = Gesture.Tap()
      .enabled(isEnabled)
      .hitSlop(8)
      .onEnd(({ x }) => scheduleOnRN(onSeek, secondsAt(x)))
    const drag = Gesture.Pan()
      .enabled(isEnabled)
      .hitSlop(8)
      // Leave vertical drags to the drawer.
      .activeOffsetX([-6, 6])
      .failOffsetY([-8, 8])
      .onUpdate(({ x }) => scheduleOnRN(setDraggedTo, secondsAt(x)))
      .onEnd(({ x }) => scheduleOnRN(onSeek, secondsAt(x)))
      .onFinalize(() => scheduleOnRN(setDraggedTo, undefined))
    // The first gesture to activate cancels the other, so one touch can't seek as both a tap and a
    // drag.
    return Gesture.Race(press, drag)
  }, [width, duration, onSeek])
  return (
    <GestureDetector gesture={gesture}>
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
