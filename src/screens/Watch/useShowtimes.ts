import { useEffect, useEffectEvent, useState } from 'react'
import { useStore } from 'react-redux'
import type { RootState } from '@/data/rootReducer'
import { fetchWatchShowtimesV2, type WatchShowtime } from '@/data/watch'

const NONE: WatchShowtime[] = []

/** The station's schedule. One that did not come is asked for again when the reader returns. */
export function useShowtimes(isShown: boolean): WatchShowtime[] {
  const store = useStore<RootState>()
  const [showtimes, setShowtimes] = useState(NONE)

  const load = useEffectEvent(() => {
    if (showtimes === NONE) fetchWatchShowtimesV2(store.getState()).then(setShowtimes, () => {})
  })
  useEffect(() => {
    if (isShown) load()
  }, [isShown])
  return showtimes
}
