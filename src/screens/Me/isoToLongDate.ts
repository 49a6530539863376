import { selectPropertyConfigLocationTimezone } from '@/config'
import { getStationDate } from '@/lib/stationDate'

/** "April 18, 2023", as the station's calendar shows it; empty without a date. */
export function isoToLongDate(iso: string): string {
  const date = getStationDate(iso, selectPropertyConfigLocationTimezone())
  return date ? `${date.day}, ${date.year}` : ''
}
