/** Handles the messages that web pages of one type send to the app. */
export type WebviewHandler = {
  /** Script that runs in each page before its content loads. An empty string means no script. */
  injectScript(allowedOrigins?: string[]): string
  handleMessage(message: { data: string }): void
}
