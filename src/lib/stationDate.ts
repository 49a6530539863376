type DateParts = {
  /** As in "Tue". */
  weekday: string
  /** As in "March 5". */
  day: string
  year: string
  /** As in "09:07 AM". */
  time: string
}

const formats = new Map<string | undefined, Intl.DateTimeFormat>()

/** Making a format is slow, and all dates of the app stand in one zone. */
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

/** A moment as the clocks of the station show it, or of the device without a zone. Nothing for an unreadable date. */
export function getStationDate(date: string | undefined, timeZone?: string): DateParts | undefined {
  const moment = new Date(date ?? NaN)
  if (Number.isNaN(moment.getTime())) return undefined
  const parts = formatOf(timeZone || undefined).formatToParts(moment)
  const part = (type: Intl.DateTimeFormatPartTypes) => parts.find((found) => found.type === type)?.value ?? ''
  return {
    weekday: part('weekday'),
    day: `${part('month')} ${part('day')}`,
    year: part('year'),
    // The phone's engine knows no hour of two digits.
    time: `${part('hour').padStart(2, '0')}:${part('minute')} ${part('dayPeriod')}`,
  }
}
