import { createEvent } from '@/lib/createEvent'
import { appState } from '@/platform/appState'

/** Minimum time between two retries, by the number of earlier failures. */
const FIRST_PAUSES_MS = [0, 5000, 15_000]
const MAX_PAUSE_MS = 60_000

export const getRetryDelay = (failures: number) => FIRST_PAUSES_MS[failures] ?? MAX_PAUSE_MS

const retryDue = createEvent()
let isConnected = true
/** Number of failures in a row by URL. The query is left out, because it may contain the current time. */
const failures = new Map<string, number>()
/** The first response after this time triggers a retry. Infinity if no request has failed since the last retry. */
let returnDueAt = Infinity
let returnedAt = -Infinity

const notify = () => retryDue.emit()

appState.onChange((state) => {
  if (state === 'active') notify()
})

/**
 * Notifies listeners when a retry may succeed: the reader returns to the app or refreshes the news, or the network
 * returns.
 */
export const retryEvents = {
  announce: notify,

  /** Whether the latest request got a response. */
  isConnected: () => isConnected,

  /**
   * Call this after each request. `hasResponse` is true for any response, even an error.
   * After a failure, the next response from any URL triggers a retry, because the network works again. If the same URL
   * keeps failing, the pauses between retries grow, so that a single broken service doesn't cause constant retries.
   */
  trackRequest(hasResponse: boolean, url: string) {
    isConnected = hasResponse
    const [urlWithoutQuery] = url.split('?') as [string]
    if (!hasResponse) {
      const earlier = failures.get(urlWithoutQuery) ?? 0
      failures.set(urlWithoutQuery, earlier + 1)
      returnDueAt = Math.min(returnDueAt, returnedAt + getRetryDelay(earlier))
      return
    }
    failures.delete(urlWithoutQuery)
    const now = performance.now()
    if (now < returnDueAt) return
    returnDueAt = Infinity
    returnedAt = now
    notify()
  },

  listen: retryDue.listen,
}
