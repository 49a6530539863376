/** Milliseconds since a timestamp. Infinity for a timestamp in the future, stored while the clock was wrong. */
export function ageOf(at: number): number {
  const age = Date.now() - at
  return age < 0 ? Infinity : age
}
