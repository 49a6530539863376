import { useCallback, useEffect, useState } from 'react'
import { useTimeLimit } from '@/components/kit/useTimeLimit'
import { longAbsence } from '@/platform/appState/longAbsence'

/** Leaves enough time for the latest list to load, even if the phone first has to reconnect. */
const RECENT_MS = 10_000

/**
 * Returns whether the reader has just returned to the app after a long absence. `endReturn` sets this to false before
 * the time is over.
 */
export function useRecentReturn() {
  const [isRecent, setRecent] = useState(false)
  useEffect(() => longAbsence.onEnd(() => setRecent(true)), [])
  const endReturn = useCallback(() => setRecent(false), [])
  useTimeLimit(isRecent, RECENT_MS, endReturn)
  return { isRecent, endReturn }
}
