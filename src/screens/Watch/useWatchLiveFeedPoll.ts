import { useEffect, useEffectEvent, useRef } from 'react'

export const WATCH_LIVE_POLL_INTERVAL_MS = 30_000

type LiveFeedPoll = { isActive: boolean; isFetching: boolean; poll: () => void }

/**
 * Calls `poll` when the reader opens the section, and then at a regular interval, to check which streams are live.
 * While the feed is loading, calls are postponed until it has loaded.
 */
export function useWatchLiveFeedPoll({ isActive, isFetching, poll }: LiveFeedPoll) {
  const isDue = useRef(false)
  const pollOrWait = useEffectEvent(() => {
    isDue.current = isFetching
    if (!isFetching) poll()
  })

  useEffect(() => {
    if (!isActive) return
    pollOrWait()
    const timer = setInterval(() => pollOrWait(), WATCH_LIVE_POLL_INTERVAL_MS)
    return () => {
      clearInterval(timer)
      isDue.current = false
    }
  }, [isActive])

  useEffect(() => {
    if (!isFetching && isDue.current) pollOrWait()
  }, [isFetching])
}
