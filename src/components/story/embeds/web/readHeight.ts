/** The height that an embed's page tells: digits, perhaps with a fraction or a unit after them. */
export const readHeight = (message: string) => Math.max(Number.parseInt(message, 10) || 0, 0)
