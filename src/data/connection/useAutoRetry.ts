import { useEffect, useEffectEvent } from 'react'
import { retryEvents } from './retryEvents'

/** While `hasFailed` is true, calls `retry` whenever it may succeed, such as when the network returns. */
export function useAutoRetry(hasFailed: boolean, retry: () => void) {
  const tryAgain = useEffectEvent(retry)
  useEffect(() => {
    if (hasFailed) return retryEvents.listen(() => tryAgain())
  }, [hasFailed])
}
