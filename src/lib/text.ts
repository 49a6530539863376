/** True when the text is absent, empty or only blanks. */
export function isNullOrWhitespace(text: string | null | undefined): boolean {
  return text == null || text.trim() === ''
}

/** A served text; whatever else was served in its place counts as an empty one. */
export const textOf = (served: unknown): string => (typeof served === 'string' ? served : '')
