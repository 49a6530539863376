/**
 * Returns the milliseconds since a timestamp. Returns Infinity for a timestamp in the future, which was stored while
 * the device's clock was wrong.
 */
export function ageOf(at: number): number {
  const age = Date.now() - at
  return age < 0 ? Infinity : age
}
