import { ageOf } from '@/lib/ageOf'
import { createEvent } from '@/lib/createEvent'
import { appState } from '.'

/**
 * After a shorter time in another app, the reader continues where they left off. After a longer one, the app offers the
 * latest.
 */
const LONG_ABSENCE_MS = 30 * 60_000

let leftAt: number | undefined
const ended = createEvent()

const isOngoing = () => leftAt !== undefined && ageOf(leftAt) >= LONG_ABSENCE_MS

appState.onChange((state) => {
  if (state !== 'active') {
    leftAt ??= Date.now()
    return
  }
  const wasLong = isOngoing()
  leftAt = undefined
  if (wasLong) ended.emit()
})

/** Reports when the reader returns from another app after `LONG_ABSENCE_MS` or more. */
export const longAbsence = {
  /** Whether the reader has been away for long and the app is not active yet. A link can arrive in this state. */
  isOngoing,
  /** Calls `listener` at the end of each long absence. Returns a function that removes the listener. */
  onEnd: ended.listen,
}
