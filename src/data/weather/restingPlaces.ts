import { retryMoments } from '../connection/retryMoments'

const FIRST_REST_MS = 60_000

/** By zip code. */
const rests = new Map<string, { lengthMs: number; since: number }>()
retryMoments.onMoment(() => rests.clear())

/**
 * Places for which no weather has come. Each is left alone for a while, for twice as long after each failure: the
 * content service may not know it at all.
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

  /** The service works again, then also for the others. */
  noteSuccess(zip: string) {
    if (rests.has(zip)) rests.clear()
  },
}
