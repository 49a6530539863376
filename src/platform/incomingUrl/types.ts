/** The links to the app that the reader taps elsewhere on the phone. */
export type IncomingUrl = {
  /** The link that started the app, if one did. */
  getLaunchUrl(): Promise<string | null>
  /** Calls `listener` for each link that arrives while the app runs; the result removes it. */
  onUrl(listener: (url: string) => void): () => void
}
