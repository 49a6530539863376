import { createEvent } from '@/lib/createEvent'
import { appState } from '@/platform/appState'

/** After its first failure, a request is retried at the next response to any request. Later retries wait longer. */
const FIRST_PAUSES_MS = [0, 5000, 15_000]
const LONGEST_PAUSE_MS = 60_000

/** Milliseconds until the next retry, by the number of earlier failures. */
export const retryPause = (failures: number) => FIRST_PAUSES_MS[failures] ?? LONGEST_PAUSE_MS

const moment = createEvent()
let isConnected = true
/** Number of failures in a row by URL. The query is left out, because it may contain the current time. */
const failures = new Map<string, number>()
/** Earliest time at which a response means that the network has returned. Infinity while no request has failed. */
let returnDueAt = Infinity
let returnedAt = -Infinity

const announce = () => moment.emit()

appState.onChange((state) => {
  if (state === 'active') announce()
})

/**
 * Notifies listeners when a retry may succeed: the reader returns to the app or refreshes the news, or the network
 * returns.
 */
export const retryMoments = {
  announce,

  /** Whether the latest request got a response. */
  isConnected: () => isConnected,

  /**
   * Call this after each request. `isAnswered` is true for any response, even an error. If only one service is down,
   * each response of another service looks like the network's return, so repeated failures lead to longer pauses.
   */
  noteRequest(isAnswered: boolean, url: string) {
    isConnected = isAnswered
    const [address] = url.split('?') as [string]
    if (!isAnswered) {
      const earlier = failures.get(address) ?? 0
      failures.set(address, earlier + 1)
      returnDueAt = Math.min(returnDueAt, returnedAt + retryPause(earlier))
      return
    }
    failures.delete(address)
    const now = performance.now()
    if (now < returnDueAt) return
    returnDueAt = Infinity
    returnedAt = now
    announce()
  },

  onMoment: moment.listen,
}
