type Weekday = 'monday' | 'tuesday' | 'wednesday' | 'thursday' | 'friday' | 'saturday' | 'sunday'

/** Returns the label for a weekday from the forecast. Empty when the weekday is missing. */
export const weekdayOf = (strings: Record<Weekday, string>, dayOfWeek = ''): string =>
  (strings as Partial<Record<string, string>>)[dayOfWeek.toLowerCase()] ?? ''
