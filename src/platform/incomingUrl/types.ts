/** Links to the app that the reader taps in other apps. */
export type IncomingUrl = {
  /** Returns the link that started the app, or null. */
  getLaunchUrl(): Promise<string | null>
  /** Calls `listener` for each link that arrives while the app runs. Returns a function that removes the listener. */
  onUrl(listener: (url: string) => void): () => void
}
