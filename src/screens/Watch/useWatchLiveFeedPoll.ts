import { useEffect, useEffectEvent, useRef } from 'react'
import { callNowAndOnReturn } from '@/components/kit/useOnReturn'

export const WATCH_LIVE_POLL_INTERVAL_MS = 30_000

type LiveFeedPoll = { isActive: boolean; isFetching: boolean; poll: () => void; reloadIfNeeded: () => void }

/**
 * Calls `poll` at a regular interval while the Watch tab is open, to check which streams are live. While the feed is
 * loading, calls are postponed until it has loaded. When the reader opens the tab or returns to the app, calls
 * `reloadIfNeeded` at once, because the broadcast in the player may be over.
 */
export function useWatchLiveFeedPoll({ isActive, isFetching, poll, reloadIfNeeded }: LiveFeedPoll) {
  const isDue = useRef(false)
  const pollOrWait = useEffectEvent(() => {
    isDue.current = isFetching
    if (!isFetching) poll()
  })

  useEffect(() => {
    if (!isActive) return
    const timer = setInterval(() => pollOrWait(), WATCH_LIVE_POLL_INTERVAL_MS)
    return () => {
      clearInterval(timer)
      isDue.current = false
    }
  }, [isActive])

  useEffect(() => {
    if (!isFetching && isDue.current) pollOrWait()
  }, [isFetching])

  useEffect(() => {
    if (isActive) return callNowAndOnReturn(reloadIfNeeded)
  }, [isActive, reloadIfNeeded])
}
