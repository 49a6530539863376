/** The browser build draws its own map, which needs no key. */
export const hasMaps = (_apiKey: string | undefined) => true
