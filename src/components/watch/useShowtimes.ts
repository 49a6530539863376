import { useEffect, useEffectEvent, useState } from 'react'
import { useStore } from 'react-redux'
import type { RootState } from '@/data/rootReducer'
import { useRetryMoments } from '@/data/connection/useRetryMoments'
import { fetchWatchShowtimesV2, type WatchShowtime } from '@/data/watch'

const NONE: WatchShowtime[] = []

/**
 * The station's schedule from now on: asked for where it is shown and not `known` yet, and again when the reader
 * comes back, as by then its first programmes may be over. An answer without a programme takes none away.
 */
export function useShowtimes(isShown: boolean, known = NONE): WatchShowtime[] {
  const store = useStore<RootState>()
  const [showtimes, setShowtimes] = useState(known)

  const load = () =>
    void fetchWatchShowtimesV2(store.getState()).then(
      (found) => found.length > 0 && setShowtimes(found),
      () => {},
    )
  const start = useEffectEvent(load)
  useEffect(() => {
    if (isShown && known.length === 0) start()
  }, [isShown, known])
  useRetryMoments(isShown, load)
  return showtimes
}
