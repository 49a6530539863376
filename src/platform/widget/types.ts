/** The home-screen widget and what started the app: both belong to the app's native side. */
export type HomeScreenWidget = {
  /** A text in the storage that app and widget share; null when there is none. */
  readShared(group: string, key: string): Promise<string | null>
  writeShared(group: string, key: string, text: string): Promise<void>
  /** Asks the widget to draw itself anew. */
  reload(): void
  /** The URL that started the app. */
  getInitialUrl(): Promise<string | null>
  /** The URL of a widget tap that arrived while the app was in the background. */
  getPendingWidgetUrl(): Promise<string | null>
  /** Calls `listener` for each story tapped on the widget while the app runs; the result removes it. */
  onTeaserTapped(listener: (url: string) => void): () => void
}
