/**
 * Treats null, undefined, empty and whitespace-only text alike; `== null` covers the first two.
 */
export function isNullOrWhitespace(text: string | null | undefined): boolean {
  return text == null || text.trim() === ''
}
