import type { GestureResponderEvent } from 'react-native'
import type { StrayTapStop } from './types'

const LONGEST_GAP_MS = 400
/** In points. */
const SAME_PLACE = 40

let last: { target: unknown; x: number; y: number; endedAt: number } | undefined

const isStray = ({ nativeEvent: { target, pageX, pageY } }: GestureResponderEvent) =>
  last !== undefined &&
  last.target !== target &&
  performance.now() - last.endedAt < LONGEST_GAP_MS &&
  Math.hypot(pageX - last.x, pageY - last.y) < SAME_PLACE

export const strayTapStop: StrayTapStop = {
  // A touch that the app takes itself presses nothing within, but still scrolls.
  onStartShouldSetResponderCapture: isStray,

  /** One that has become a swipe does not end: it is cancelled. */
  onTouchEndCapture(event) {
    const { target, pageX: x, pageY: y } = event.nativeEvent
    // Whoever taps on and on still means what the first tap has reached.
    const tap = { target: isStray(event) ? last?.target : target, x, y, endedAt: performance.now() }
    last = tap
    // What the tap opens can take a while to draw, and is seen only then.
    setTimeout(() => {
      tap.endedAt = performance.now()
    })
  },
}
