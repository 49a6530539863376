/** Parses a time such as "06:32:49 am". Undefined for other strings. */
function readSuntime(text = '') {
  const [time = '', meridiem, ...more] = text.split(' ')
  const fields = time.split(':')
  if (meridiem === undefined || more.length > 0 || fields.length !== 3) return undefined
  const [hour, min] = fields.map((field) => parseInt(field, 10)) as [number, number]
  return hour >= 0 && hour <= 23 && min >= 0 && min <= 59 ? { hour, min, meridiem } : undefined
}

/** Formats "06:32:49 am" as "6:32 AM". */
export function displaySuntimes(text?: string): string | undefined {
  const time = readSuntime(text)
  return time && `${time.hour % 12 || 12}:${String(time.min).padStart(2, '0')} ${time.meridiem.toUpperCase()}`
}

/** Parses "06:32:49 pm" as hour 18 and minute 32. Returns midnight for other strings. */
export function parseSuntimes(text?: string): { hour: number; min: number } {
  const { hour, min, meridiem } = readSuntime(text) ?? { hour: 0, min: 0 }
  return { hour: meridiem === 'pm' && hour !== 12 ? hour + 12 : hour, min }
}

const minuteOf = ({ hour, min }: { hour: number; min: number }) => hour * 60 + min

/** Elapsed fraction of the daylight: 0 before sunrise, 1 after sunset. */
export function daylightShare(sunrise: string | undefined, sunset: string | undefined, at: Date): number {
  const rise = minuteOf(parseSuntimes(sunrise))
  const set = minuteOf(parseSuntimes(sunset))
  const now = minuteOf({ hour: at.getHours(), min: at.getMinutes() })
  if (now < rise) return 0
  return now >= set ? 1 : (now - rise) / (set - rise)
}
