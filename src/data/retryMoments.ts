import { createEvent } from '@/lib/createEvent'
import { appState } from '@/platform/appState'

const MINUTE_MS = 60_000

const moment = createEvent()
let isConnected = true
/** What had no answer when it was last asked for. */
const unanswered = new Set<string>()
/** From then on, an answer means that the network is back. */
let returnDueAt = Infinity
let returnedAt = -Infinity

const announce = () => moment.tell()

appState.onChange((state) => {
  if (state === 'active') announce()
})

/**
 * The moments at which what has failed may well work: the reader comes back to the app or refreshes the news,
 * or the network returns.
 */
export const retryMoments = {
  announce,

  /** As far as the latest request tells. */
  isConnected: () => isConnected,

  /**
   * Told whether a request had an answer, of any kind. One service alone may be away, and then each answer of another
   * looks like the network's return: what fails again is tried once a minute.
   */
  noteRequest(isAnswered: boolean, url: string) {
    isConnected = isAnswered
    if (!isAnswered) {
      returnDueAt = Math.min(returnDueAt, unanswered.has(url) ? returnedAt + MINUTE_MS : 0)
      unanswered.add(url)
      return
    }
    unanswered.delete(url)
    const now = performance.now()
    if (now < returnDueAt) return
    returnDueAt = Infinity
    returnedAt = now
    announce()
  },

  onMoment: moment.listen,
}
