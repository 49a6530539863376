import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useStore } from 'react-redux'
import { selectStationUUID } from '@/config'
import { useAutoRetry } from '@/data/connection/useAutoRetry'
import { useAppSelector } from '@/data/hooks'
import { hasResponse } from '@/data/http'
import type { RootState } from '@/data/rootReducer'
import { fetchWatchShowtimesV2, selectWatchIsLive, type WatchShowtime } from '@/data/watch'
import { ageOf } from '@/lib/ageOf'

const NONE: WatchShowtime[] = []

/**
 * Minimum time between a successful response and the next request. Several events can trigger a retry at almost the
 * same time, but one request is enough.
 */
const SUCCESS_PAUSE_MS = 60_000
/** Minimum time between an error response and the next request. */
const FAILURE_PAUSE_MS = 5000

/**
 * Returns the station's current and upcoming programmes. Empty for a station without a program guide.
 * If the caller already has the programmes, it passes them as `known`. Otherwise they load when `isShown` becomes true.
 * They also reload when a broadcast ends or the reader returns to the app, because the first programmes may have ended.
 * An empty response does not remove them.
 */
export function useShowtimes(isShown: boolean, known = NONE): WatchShowtime[] {
  const store = useStore<RootState>()
  const [showtimes, setShowtimes] = useState(known)
  const pause = useRef({ since: 0, length: 0 })
  const isWanted = isShown && Boolean(selectStationUUID())

  const load = (hasBroadcastEnded = false) => {
    const { since, length } = pause.current
    const isLoading = length === Infinity
    if (hasBroadcastEnded ? isLoading : ageOf(since) < length) return
    const pauseFor = (length: number) => {
      pause.current = { since: Date.now(), length }
    }
    pauseFor(Infinity)
    void fetchWatchShowtimesV2(store.getState()).then(
      (found) => {
        pauseFor(SUCCESS_PAUSE_MS)
        if (found.length > 0) setShowtimes(found)
      },
      (error) => pauseFor(hasResponse(error) ? FAILURE_PAUSE_MS : 0),
    )
  }
  const start = useEffectEvent(load)
  useEffect(() => {
    if (isWanted && known.length === 0) start()
  }, [isWanted, known])
  const isOnAir = useAppSelector(selectWatchIsLive)
  const wasOnAir = useRef(isOnAir)
  useEffect(() => {
    if (wasOnAir.current && !isOnAir && isWanted) start(true)
    wasOnAir.current = isOnAir
  }, [isOnAir, isWanted])
  useAutoRetry(isWanted, load)
  return showtimes
}
