export const constructReadAloudUrl = (siteUrl: string, readAloudId: string) =>
  `${siteUrl}/qlm-resources/narration/${readAloudId}`

/** Formats seconds as minutes and seconds, such as "62:05". Empty when the time is unknown. */
export function toTimeString(seconds: number): string {
  if (!Number.isFinite(seconds)) return ''
  const whole = Math.floor(Math.max(0, seconds))
  return `${Math.floor(whole / 60)}:${String(whole % 60).padStart(2, '0')}`
}

export const formatTime = (currentSeconds: number, durationSeconds: number) => ({
  elapsed: toTimeString(currentSeconds),
  duration: toTimeString(durationSeconds),
})
