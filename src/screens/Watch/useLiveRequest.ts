import { useEffect } from 'react'
import { useStore } from 'react-redux'
import { useAutoRetry } from '@/data/connection/useAutoRetry'
import { useAppSelector } from '@/data/hooks'
import type { RootState } from '@/data/rootReducer'
import { selectLiveRequest, setLiveRequest } from '@/data/watch'
import { appState } from '@/platform/appState'
import { longAbsence } from '@/platform/appState/longAbsence'

type LiveRequest = { isLive: boolean; isWatchFocused: boolean; poll: () => void }

/**
 * Requests the broadcast after a long absence. While the Watch tab is focused, loads the live videos for an open request
 * at once, and again when the network returns.
 */
export function useLiveRequest({ isLive, isWatchFocused, poll }: LiveRequest) {
  const { dispatch, getState } = useStore<RootState>()
  const isActive = isLive && isWatchFocused
  const isDue = useAppSelector(selectLiveRequest) !== null && isActive

  useEffect(() => {
    if (isDue) poll()
  }, [isDue, poll])
  useAutoRetry(isDue, poll)

  useEffect(() => {
    if (!isLive) return
    return longAbsence.onEnd(() => {
      // The link that has brought the reader back may have requested the broadcast already.
      if (!selectLiveRequest(getState())) dispatch(setLiveRequest('offer'))
    })
  }, [dispatch, getState, isLive])

  useEffect(() => {
    if (!isActive) return
    // A reader who has left doesn't expect the broadcast to start when they return.
    const handleLeave = () => {
      if (selectLiveRequest(getState()) === 'start') dispatch(setLiveRequest('offer'))
    }
    const stopListening = appState.onChange((state) => state !== 'active' && handleLeave())
    return () => {
      stopListening()
      handleLeave()
    }
  }, [dispatch, getState, isActive])
}
