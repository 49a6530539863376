import type { GestureResponderEvent, HostInstance } from 'react-native'
import { isSamePlace } from './isSamePlace'
import type { StrayTapBlocker } from './types'

const MAX_GAP_MS = 400

/** The latest tap. `id` is the id of the tapped button, stored here because an unmounted view loses its id. */
type Tap = { view: HostInstance; id: string; x: number; y: number; endedAt: number }
let last: Tap | undefined

/** Id of the button around a view, or an empty string. Skips numeric ids, which belong to animated views. */
function idAround(view: Pick<HostInstance, 'id' | 'parentElement'> | null): string {
  if (!view) return ''
  return /\D/.test(view.id) ? view.id : idAround(view.parentElement)
}

/** Whether a view belongs to the button that was tapped. A tap can hit any part of a button, such as its label. */
const isSameButton = ({ view, id }: Tap, other: HostInstance) =>
  view.contains(other) || other.contains(view) || (id !== '' && id === idAround(other))

const isStray = ({ target, nativeEvent: { pageX, pageY } }: GestureResponderEvent) =>
  last !== undefined &&
  performance.now() - last.endedAt < MAX_GAP_MS &&
  isSamePlace(last, { x: pageX, y: pageY }) &&
  !isSameButton(last, target)

export const strayTapBlocker: StrayTapBlocker = {
  // Returning true claims the touch for the view around the app. No button reacts, but scrolling still works.
  onStartShouldSetResponderCapture: isStray,

  /** Not called for swipes: their touches are cancelled. */
  onTouchEndCapture(event) {
    const { pageX: x, pageY: y } = event.nativeEvent
    // If this tap was blocked, keep the button of the first tap, so that a third quick tap is blocked, too.
    const { view, id } = last && isStray(event) ? last : { view: event.target, id: idAround(event.target) }
    const tap = { view, id, x, y, endedAt: performance.now() }
    last = tap
    // The reader sees the result of the tap only after the next render, so measure the time from that moment.
    setTimeout(() => {
      tap.endedAt = performance.now()
    })
  },
}
