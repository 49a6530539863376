import { selectPropertyConfigLocationTimezone } from '@/config'
import { getStationDate } from '@/lib/stationDate'

/** Formats a date in the station's time zone, such as "April 18, 2023". Returns an empty string without a date. */
export function isoToLongDate(iso: string): string {
  const date = getStationDate(iso, selectPropertyConfigLocationTimezone())
  return date ? `${date.day}, ${date.year}` : ''
}
