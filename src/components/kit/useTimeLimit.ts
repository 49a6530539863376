import { useEffect, useEffectEvent } from 'react'
import { useIsAppActive } from './useIsAppActive'

/**
 * Calls `onOver` when something is awaited for too long; each attempt has the whole time. That counts only while the
 * app is in front: in the background a phone's timers stand still, and all are due at the return.
 */
export function useTimeLimit(isWaiting: boolean, longestMs: number, onOver: () => void, attempt = 0) {
  const isCounting = useIsAppActive() && isWaiting
  const end = useEffectEvent(onOver)
  useEffect(() => {
    if (!isCounting) return
    const timer = setTimeout(() => end(), longestMs)
    return () => clearTimeout(timer)
  }, [isCounting, longestMs, attempt])
}
