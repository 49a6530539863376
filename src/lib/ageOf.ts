/** If content is older than this when the reader returns to it, it reloads. */
export const MAX_AGE_MS = 5 * 60_000

/**
 * Returns the milliseconds since a timestamp. Returns Infinity for a timestamp in the future, which was stored while
 * the device's clock was wrong.
 */
export function ageOf(at: number): number {
  const age = Date.now() - at
  return age < 0 ? Infinity : age
}
