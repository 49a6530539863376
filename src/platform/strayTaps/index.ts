import type { GestureResponderEvent, HostInstance } from 'react-native'
import { isSamePlace } from './isSamePlace'
import type { StrayTapStop } from './types'

const LONGEST_GAP_MS = 400

/** A view that has gone no longer knows its id. */
type Tap = { view: HostInstance; id: string; x: number; y: number; endedAt: number }
let last: Tap | undefined

/** That of the button around the view, if it has one. Animated views have numbers for theirs. */
function idAround(view: Pick<HostInstance, 'id' | 'parentElement'> | null): string {
  if (!view) return ''
  return /\D/.test(view.id) ? view.id : idAround(view.parentElement)
}

/** A button is pressed by any part of it, such as its text. */
const isSameButton = ({ view, id }: Tap, other: HostInstance) =>
  view.contains(other) || other.contains(view) || (id !== '' && id === idAround(other))

const isStray = ({ target, nativeEvent: { pageX, pageY } }: GestureResponderEvent) =>
  last !== undefined &&
  performance.now() - last.endedAt < LONGEST_GAP_MS &&
  isSamePlace(last, { x: pageX, y: pageY }) &&
  !isSameButton(last, target)

export const strayTapStop: StrayTapStop = {
  // A touch that the app takes itself presses nothing within, but still scrolls.
  onStartShouldSetResponderCapture: isStray,

  /** One that has become a swipe does not end: it is cancelled. */
  onTouchEndCapture(event) {
    const { pageX: x, pageY: y } = event.nativeEvent
    // Whoever taps on and on still means what the first tap has reached.
    const { view, id } = last && isStray(event) ? last : { view: event.target, id: idAround(event.target) }
    const tap = { view, id, x, y, endedAt: performance.now() }
    last = tap
    // What the tap opens can take a while to draw, and is seen only then.
    setTimeout(() => {
      tap.endedAt = performance.now()
    })
  },
}
