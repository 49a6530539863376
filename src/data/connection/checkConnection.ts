import { withTimeout } from '@/lib/withTimeout'
import type { AppDispatch } from '../store'
import { liveVideoStatusEndpoint } from '../video/liveVideoStatusEndpoint'
import { retryMoments } from './retryMoments'

const LONGEST_ANSWER_MS = 3000

/** Sends a request to check whether the app is online now. The network may have been lost since the latest request. */
export const checkConnection = () => async (dispatch: AppDispatch) => {
  const { getIsLive } = liveVideoStatusEndpoint.endpoints
  const request = dispatch(getIsLive.initiate(undefined, { forceRefetch: true, subscribe: false }))
  return withTimeout(request, LONGEST_ANSWER_MS).then(retryMoments.isConnected, () => false)
}
