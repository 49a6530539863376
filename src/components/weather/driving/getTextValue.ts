/** The text without the blanks around it; nothing when no text is left. */
export const getTextValue = (value: unknown): string | undefined =>
  (typeof value === 'string' && value.trim()) || undefined
