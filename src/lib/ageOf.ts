/** The milliseconds since a time stamp. One in the future comes from a clock that was wrong, and tells none. */
export function ageOf(at: number): number {
  const age = Date.now() - at
  return age < 0 ? Infinity : age
}
