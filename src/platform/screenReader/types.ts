/** Reads a text out to a reader who uses a screen reader. */
export type Announce = (text: string) => void
