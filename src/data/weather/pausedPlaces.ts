import { retryEvents } from '../connection/retryEvents'

const FIRST_PAUSE_MS = 60_000

/** Pauses by zip code. `fetchWeatherData` skips paused places, except the place that it was called for. */
const pauses = new Map<string, { lengthMs: number; since: number }>()
retryEvents.listen(() => pauses.clear())

/**
 * Zip codes whose weather has failed to load or has no forecast. They are skipped for a while, because the content
 * service may not know them. Each further failure doubles the pause.
 */
export const pausedPlaces = {
  has(zip: string) {
    const pause = pauses.get(zip)
    return !!pause && performance.now() - pause.since < pause.lengthMs
  },

  handleFailure(zip: string) {
    const before = pauses.get(zip)?.lengthMs ?? FIRST_PAUSE_MS / 2
    pauses.set(zip, { lengthMs: before * 2, since: performance.now() })
  },

  /** If a place loads after a failure, the service works again, so all places can be retried. */
  handleSuccess(zip: string) {
    if (pauses.has(zip)) pauses.clear()
  },
}
