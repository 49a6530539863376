import { createEvent } from '@/lib/createEvent'
import { appState } from '@/platform/appState'

/** What fails for the first time is tried again at the next answer, later ones leave it more time. */
const FIRST_PAUSES_MS = [0, 5000, 15_000]
const LONGEST_PAUSE_MS = 60_000

/** In milliseconds: how long what has failed so often waits for its next try. */
export const retryPause = (failures: number) => FIRST_PAUSES_MS[failures] ?? LONGEST_PAUSE_MS

const moment = createEvent()
let isConnected = true
/** How often each address had no answer since it last had one. Its query doesn't count: a time in it changes. */
const failures = new Map<string, number>()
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
   * looks like the network's return: what fails again and again is tried after longer and longer pauses.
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
