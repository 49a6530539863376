import { retryMoments } from '../connection/retryMoments'

const FIRST_REST_MS = 60_000

/** Current pause of each zip code. Until it ends, the place is not loaded along with other places. */
const rests = new Map<string, { lengthMs: number; since: number }>()
retryMoments.onMoment(() => rests.clear())

/**
 * Zip codes whose weather has failed to load. Each is skipped for a while, and for twice as long after every further
 * failure, because the content service may not know the zip code at all.
 */
export const restingPlaces = {
  has(zip: string) {
    const rest = rests.get(zip)
    return !!rest && performance.now() - rest.since < rest.lengthMs
  },

  noteFailure(zip: string) {
    const before = rests.get(zip)?.lengthMs ?? FIRST_REST_MS / 2
    rests.set(zip, { lengthMs: before * 2, since: performance.now() })
  },

  /** If a place loads after a failure, the service works again, so all places can be retried. */
  noteSuccess(zip: string) {
    if (rests.has(zip)) rests.clear()
  },
}
