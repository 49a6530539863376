type Weekday = 'monday' | 'tuesday' | 'wednesday' | 'thursday' | 'friday' | 'saturday' | 'sunday'

/** The day's name in the texts; empty when the forecast names none. */
export const weekdayOf = (strings: Record<Weekday, string>, dayOfWeek = ''): string =>
  (strings as Partial<Record<string, string>>)[dayOfWeek.toLowerCase()] ?? ''
