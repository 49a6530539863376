import { useEffect, useEffectEvent } from 'react'
import { retryMoments } from './retryMoments'

/** While `hasFailed` is true, calls `retry` whenever it may succeed, such as when the network returns. */
export function useRetryMoments(hasFailed: boolean, retry: () => void) {
  const tryAgain = useEffectEvent(retry)
  useEffect(() => {
    if (hasFailed) return retryMoments.onMoment(() => tryAgain())
  }, [hasFailed])
}
