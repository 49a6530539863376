import { useCallback, useEffect, useState } from 'react'
import { useTimeLimit } from '@/components/kit/useTimeLimit'
import { ageOf } from '@/lib/ageOf'
import { appState } from '@/platform/appState'

/** After a shorter absence, such as a phone call, the reader continues with the same video. */
const MIN_ABSENCE_MS = 5 * 60_000
/** Leaves enough time for the latest list to load, even if the phone first has to reconnect. */
const RECENT_MS = 10_000

/**
 * Returns whether the reader has just returned to the app after a long absence. `endReturn` sets this to false before
 * the time is over.
 */
export function useRecentReturn() {
  const [isRecent, setRecent] = useState(false)
  useEffect(() => {
    let leftAt = Date.now()
    return appState.onChange((state) => {
      if (state === 'active') setRecent(ageOf(leftAt) >= MIN_ABSENCE_MS)
      else leftAt = Date.now()
    })
  }, [])
  const endReturn = useCallback(() => setRecent(false), [])
  useTimeLimit(isRecent, RECENT_MS, endReturn)
  return { isRecent, endReturn }
}
