import { useEffect, useEffectEvent } from 'react'
import { useIsAppActive } from './useIsAppActive'

/**
 * Calls `onTimeout` when `isWaiting` has been true for `timeoutMs`. A new `attempt` restarts the time.
 * The time also restarts when the reader returns from another app. Otherwise, a timer that expired in the background
 * would call `onTimeout` at once.
 */
export function useTimeLimit(isWaiting: boolean, timeoutMs: number, onTimeout: () => void, attempt = 0) {
  const isCounting = useIsAppActive() && isWaiting
  const end = useEffectEvent(onTimeout)
  useEffect(() => {
    if (!isCounting) return
    const timer = setTimeout(() => end(), timeoutMs)
    return () => clearTimeout(timer)
  }, [isCounting, timeoutMs, attempt])
}
