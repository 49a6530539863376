/** Announces a message to readers who use a screen reader. */
export type Announce = (text: string) => void
