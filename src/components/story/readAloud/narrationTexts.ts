import { getStationDate } from '@/lib/stationDate'

/** Where the station's site keeps the recordings. */
export const constructReadAloudUrl = (siteUrl: string, readAloudId: string) =>
  `${siteUrl}/qlm-resources/narration/${readAloudId}`

/** A time in minutes and seconds, as in "62:05". */
export function toTimeString(seconds: number): string {
  if (!Number.isFinite(seconds)) return ''
  const whole = Math.floor(Math.max(0, seconds))
  return `${Math.floor(whole / 60)}:${String(whole % 60).padStart(2, '0')}`
}

/** As in "Tue, March 5 2024, 09:07 AM"; nothing without a readable date. */
export function formatNarrationDate(date: string, timeZone?: string): string | undefined {
  const parts = getStationDate(date, timeZone)
  return parts && `${parts.weekday}, ${parts.day} ${parts.year}, ${parts.time}`
}
