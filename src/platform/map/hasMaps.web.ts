/** The browser draws its map itself, without a key. */
export const hasMaps = (_apiKey: string | undefined) => true
