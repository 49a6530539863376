import { createEvent } from '@/lib/createEvent'
import { appState } from '@/platform/appState'
import { NetworkError } from './http'

const moment = createEvent()
let isConnected = true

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

  /** Told whether a request had an answer, of any kind: that for the alerts is sent every few seconds. */
  noteRequest(isAnswered: boolean) {
    const hasReturned = isAnswered && !isConnected
    isConnected = isAnswered
    if (hasReturned) announce()
  },

  /** Without this, nobody would notice that the network returns before the alerts are asked for again. */
  noteFailure(error: unknown) {
    if (error instanceof NetworkError && !error.response) isConnected = false
  },

  onMoment: moment.listen,
}
