import { useEffect, useEffectEvent, useState } from 'react'
import { useStore } from 'react-redux'
import type { RootState } from '@/data/rootReducer'
import { useRetryMoments } from '@/data/useRetryMoments'
import { fetchWatchShowtimesV2, type WatchShowtime } from '@/data/watch'

const NONE: WatchShowtime[] = []

/** The station's schedule, loaded where it is shown and not `known` yet. */
export function useShowtimes(isShown: boolean, known = NONE): WatchShowtime[] {
  const store = useStore<RootState>()
  const [showtimes, setShowtimes] = useState(known)
  const isMissing = isShown && showtimes.length === 0

  const load = () => void fetchWatchShowtimesV2(store.getState()).then(setShowtimes, () => {})
  const start = useEffectEvent(load)
  useEffect(() => {
    if (isMissing) start()
  }, [isMissing])
  useRetryMoments(isMissing, load)
  return showtimes
}
