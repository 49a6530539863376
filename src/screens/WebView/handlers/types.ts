/** Connects the pages of one kind with the app. */
export type WebviewHandler = {
  /** The script that runs in each page before its content loads; the empty text for none. */
  injectScript(allowedOrigins?: string[]): string
  handleMessage(message: { data: string }): void
}
