import { withTimeout } from '@/lib/withTimeout'
import type { AppDispatch } from '../store'
import { liveVideoStatusEndpoint } from '../video/liveVideoStatusEndpoint'
import { retryEvents } from './retryEvents'

const RESPONSE_TIMEOUT_MS = 3000

/** Sends a request to check whether the app is online now. The network may have been lost since the latest request. */
export const checkConnection = () => async (dispatch: AppDispatch) => {
  const { getIsLive } = liveVideoStatusEndpoint.endpoints
  const request = dispatch(getIsLive.initiate(undefined, { forceRefetch: true, subscribe: false }))
  return withTimeout(request, RESPONSE_TIMEOUT_MS).then(retryEvents.isConnected, () => false)
}
