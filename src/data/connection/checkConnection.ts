import { inTime } from '@/lib/inTime'
import type { AppDispatch } from '../store'
import { liveVideoStatusEndpoint } from '../video/liveVideoStatusEndpoint'
import { retryMoments } from './retryMoments'

const LONGEST_ANSWER_MS = 3000

/** Whether the network is there right now: the latest request can be older than its loss. */
export const checkConnection = () => async (dispatch: AppDispatch) => {
  const { getIsLive } = liveVideoStatusEndpoint.endpoints
  const request = dispatch(getIsLive.initiate(undefined, { forceRefetch: true, subscribe: false }))
  return inTime(request, LONGEST_ANSWER_MS).then(retryMoments.isConnected, () => false)
}
