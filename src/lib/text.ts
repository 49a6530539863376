/** True when the text is absent, empty or only blanks. */
export function isNullOrWhitespace(text: string | null | undefined): boolean {
  return text == null || text.trim() === ''
}
