import { useEffect, useEffectEvent } from 'react'
import { useIsAppActive } from './useIsAppActive'

/**
 * Calls `onTimeout` when `isWaiting` has been true for `timeoutMs`. A new `attempt` restarts the time.
 * Time in the background doesn't count: Android pauses timers there, and they would all run when the reader returns.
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
