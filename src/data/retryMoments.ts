import { createEvent } from '@/lib/createEvent'
import { appState } from '@/platform/appState'
import { NetworkError } from './http'

const MINUTE_MS = 60_000
/** With a network, the polls for the alerts and the live broadcast are answered more often. */
const LONGEST_SILENCE_MS = 12_000

const moment = createEvent()
let isConnected = true
/** Something had no answer, and nobody has been told since that the network is back. */
let isReturnDue = false
let answeredAt = -Infinity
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
   * looks like the network's return: what has failed is tried again once a minute.
   */
  noteRequest(isAnswered: boolean) {
    isConnected = isAnswered
    if (!isAnswered) {
      isReturnDue = true
      return
    }
    const now = performance.now()
    const wasSilent = now - answeredAt > LONGEST_SILENCE_MS
    answeredAt = now
    if (!isReturnDue || (!wasSilent && now - returnedAt < MINUTE_MS)) return
    isReturnDue = false
    returnedAt = now
    announce()
  },

  /** Without this, nobody would notice that the network returns before the alerts are asked for again. */
  noteFailure(error: unknown) {
    if (error instanceof NetworkError && !error.response) retryMoments.noteRequest(false)
  },

  onMoment: moment.listen,
}
