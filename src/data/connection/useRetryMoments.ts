import { useEffect, useEffectEvent } from 'react'
import { retryMoments } from './retryMoments'

/** While something has failed, calls `retry` at each moment at which it may work. */
export function useRetryMoments(hasFailed: boolean, retry: () => void) {
  const tryAgain = useEffectEvent(retry)
  useEffect(() => {
    if (hasFailed) return retryMoments.onMoment(() => tryAgain())
  }, [hasFailed])
}
