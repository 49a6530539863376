import { useEffect } from 'react'
import { useStore } from 'react-redux'
import { useAutoRetry } from '@/data/connection/useAutoRetry'
import { useAppSelector } from '@/data/hooks'
import type { RootState } from '@/data/rootReducer'
import { requestLive, selectLiveRequest } from '@/data/watch'
import { longAbsence } from '@/platform/appState/longAbsence'

type LiveRequestOptions = { isLive: boolean; isWatchFocused: boolean; poll: () => void }

/**
 * Requests the broadcast after a long absence. While the Watch tab is focused, loads the live videos for a request at
 * once, and again when the network returns.
 */
export function useLiveRequest({ isLive, isWatchFocused, poll }: LiveRequestOptions) {
  const { dispatch, getState } = useStore<RootState>()
  const isDue = useAppSelector(selectLiveRequest) !== null && isLive && isWatchFocused

  useEffect(() => {
    if (isDue) poll()
  }, [isDue, poll])
  useAutoRetry(isDue, poll)

  useEffect(() => {
    if (!isLive) return
    return longAbsence.onEnd(() => {
      // The link that has brought the reader back may already have requested the broadcast.
      if (!selectLiveRequest(getState())) dispatch(requestLive('offer'))
    })
  }, [dispatch, getState, isLive])
}
