/** Native functions for the home-screen widget, and for the URL that started the app. */
export type HomeScreenWidget = {
  /** Returns a string from the storage that app and widget share. Null when there is none. */
  readShared(group: string, key: string): Promise<string | null>
  writeShared(group: string, key: string, text: string): Promise<void>
  /** Makes the widget render again. */
  reload(): void
  /** Returns the URL that started the app, or null. */
  getInitialUrl(): Promise<string | null>
  /** Returns the URL of a widget tap that arrived while the app was in the background, or null. */
  getPendingWidgetUrl(): Promise<string | null>
  /**
   * Calls `listener` with the URL of each story that the reader taps on the widget while the app runs. Returns a
   * function that removes the listener.
   */
  onTeaserTapped(listener: (url: string) => void): () => void
}
