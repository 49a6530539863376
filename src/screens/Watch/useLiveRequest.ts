import { useEffect } from 'react'
import { useStore } from 'react-redux'
import { useAutoRetry } from '@/data/connection/useAutoRetry'
import { useAppSelector } from '@/data/hooks'
import type { RootState } from '@/data/rootReducer'
import { requestLive, selectLiveRequest, setIsVideoOld } from '@/data/watch'
import { longAbsence } from '@/platform/appState/longAbsence'

/** After a shorter absence, a recording stays in the player, so that the reader can continue it. */
const MAX_VIDEO_AGE_MS = 3 * 3_600_000

type LiveRequestOptions = {
  isEnabled: boolean
  isWatchFocused: boolean
  /** Loads the live videos, and then calls `fulfilLiveRequest`. */
  poll: () => void
}

/**
 * Requests the broadcast after a long absence. While the Watch tab is focused, loads the live videos for a request at
 * once, and again when the network returns.
 */
export function useLiveRequest({ isEnabled, isWatchFocused, poll }: LiveRequestOptions) {
  const { dispatch, getState } = useStore<RootState>()
  const request = useAppSelector(selectLiveRequest)
  const isDue = request !== null && isEnabled && isWatchFocused

  useEffect(() => {
    if (isDue) poll()
  }, [request, isDue, poll])
  useAutoRetry(isDue, poll)

  useEffect(() => {
    if (!isEnabled) return
    return longAbsence.onEnd((length) => {
      // The link that has brought the reader back may already have requested the broadcast.
      if (!selectLiveRequest(getState())) dispatch(requestLive('offer'))
      if (length >= MAX_VIDEO_AGE_MS) dispatch(setIsVideoOld(true))
    })
  }, [dispatch, getState, isEnabled])
}
