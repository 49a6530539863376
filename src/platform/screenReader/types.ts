/**
 * Takes a text and returns nothing, so callers can't tell when it is read.
 */
export type Announce = (text: string) => void
