/** Trims a string. Returns undefined for an empty string or another type. */
export const getTextValue = (value: unknown): string | undefined =>
  (typeof value === 'string' && value.trim()) || undefined
