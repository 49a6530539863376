import type { GestureResponderEvent, HostInstance } from 'react-native'
import { isSamePlace } from './isSamePlace'
import type { StrayTapStop } from './types'

const LONGEST_GAP_MS = 400

let last: { view: HostInstance; x: number; y: number; endedAt: number } | undefined

/** A button is pressed by any part of it, such as its text. */
const isSameButton = (one: HostInstance, other: HostInstance) => one.contains(other) || other.contains(one)

const isStray = ({ target, nativeEvent: { pageX, pageY } }: GestureResponderEvent) =>
  last !== undefined &&
  performance.now() - last.endedAt < LONGEST_GAP_MS &&
  isSamePlace(last, { x: pageX, y: pageY }) &&
  !isSameButton(last.view, target)

export const strayTapStop: StrayTapStop = {
  // A touch that the app takes itself presses nothing within, but still scrolls.
  onStartShouldSetResponderCapture: isStray,

  /** One that has become a swipe does not end: it is cancelled. */
  onTouchEndCapture(event) {
    const { pageX: x, pageY: y } = event.nativeEvent
    // Whoever taps on and on still means what the first tap has reached.
    const tap = { view: last && isStray(event) ? last.view : event.target, x, y, endedAt: performance.now() }
    last = tap
    // What the tap opens can take a while to draw, and is seen only then.
    setTimeout(() => {
      tap.endedAt = performance.now()
    })
  },
}
