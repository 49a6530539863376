import { ageOf } from '@/lib/ageOf'
import { createEvent } from '@/lib/createEvent'
import { appState } from '.'

/**
 * After a shorter time in another app, the reader continues where they left off. After a longer one, the app offers the
 * latest.
 */
const LONG_ABSENCE_MS = 30 * 60_000

/** For this time after a return, a link can still arrive from the notification or widget that the reader has tapped. */
const RETURN_MS = 5000

let leftAt: number | undefined
let endedAt = -Infinity
const ended = createEvent<number>()

const getLength = () => (leftAt === undefined ? 0 : ageOf(leftAt))
const isOngoing = () => getLength() >= LONG_ABSENCE_MS

appState.onChange((state) => {
  if (state !== 'active') {
    leftAt ??= Date.now()
    endedAt = -Infinity
    return
  }
  const length = getLength()
  leftAt = undefined
  if (length < LONG_ABSENCE_MS) return
  endedAt = Date.now()
  ended.emit(length)
})

/** Reports when the reader returns from another app after `LONG_ABSENCE_MS` or more. */
export const longAbsence = {
  /** Whether a link that arrives now brings the reader back. Android can pass the link before the app is active. */
  isEnding: () => isOngoing() || ageOf(endedAt) < RETURN_MS,
  /**
   * Calls `listener` at the end of each long absence, with its length in milliseconds. Returns a function that removes
   * the listener.
   */
  onEnd: ended.listen,
}
