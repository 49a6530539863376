type Weekday = 'monday' | 'tuesday' | 'wednesday' | 'thursday' | 'friday' | 'saturday' | 'sunday'

/** Name of the weekday in the UI strings. Empty when the forecast doesn't contain the weekday. */
export const weekdayOf = (strings: Record<Weekday, string>, dayOfWeek = ''): string =>
  (strings as Partial<Record<string, string>>)[dayOfWeek.toLowerCase()] ?? ''
