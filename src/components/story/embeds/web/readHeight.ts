/** Parses the height that a page reports: digits, possibly followed by a fraction or a unit. 0 for other messages. */
export const readHeight = (message: string) => Math.max(Number.parseInt(message, 10) || 0, 0)
