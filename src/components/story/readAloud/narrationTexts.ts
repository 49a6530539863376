/** Where the station's site keeps the recordings. */
export const constructReadAloudUrl = (siteUrl: string, readAloudId: string) =>
  `${siteUrl}/qlm-resources/narration/${readAloudId}`

/** A time in minutes and seconds, as in "62:05". */
export function toTimeString(seconds: number): string {
  if (!Number.isFinite(seconds)) return ''
  const whole = Math.floor(Math.max(0, seconds))
  return `${Math.floor(whole / 60)}:${String(whole % 60).padStart(2, '0')}`
}

/** Where a narration stands, and how long it is. */
export const formatTime = (currentSeconds: number, durationSeconds: number) => ({
  elapsed: toTimeString(currentSeconds),
  duration: toTimeString(durationSeconds),
})
