type DateParts = {
  /** For example "Tue". */
  weekday: string
  /** For example "March 5". */
  day: string
  year: string
  /** For example "09:07 AM". */
  time: string
}

const formats = new Map<string | undefined, Intl.DateTimeFormat>()

/** Creating an `Intl.DateTimeFormat` is slow, so the formats are cached by time zone. */
function formatOf(timeZone: string | undefined) {
  const known = formats.get(timeZone)
  if (known) return known
  const format = new Intl.DateTimeFormat('en-US', {
    timeZone,
    weekday: 'short',
    month: 'long',
    day: 'numeric',
    year: 'numeric',
    hour: 'numeric',
    minute: '2-digit',
    hour12: true,
  })
  formats.set(timeZone, format)
  return format
}

/**
 * Returns the parts of a date in the station's time zone, or in the device's if `timeZone` is missing. Returns
 * undefined for an invalid date.
 */
export function getStationDate(date: string | undefined, timeZone?: string): DateParts | undefined {
  const moment = new Date(date ?? NaN)
  if (Number.isNaN(moment.getTime())) return undefined
  const parts = formatOf(timeZone || undefined).formatToParts(moment)
  const part = (type: Intl.DateTimeFormatPartTypes) => parts.find((found) => found.type === type)?.value ?? ''
  return {
    weekday: part('weekday'),
    day: `${part('month')} ${part('day')}`,
    year: part('year'),
    // Hermes on Android ignores `hour: '2-digit'`, so pad the hour here.
    time: `${part('hour').padStart(2, '0')}:${part('minute')} ${part('dayPeriod')}`,
  }
}
