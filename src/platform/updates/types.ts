/** Updates of the app's code that don't come through the store. Every call can reject. */
export type AppUpdates = {
  isAvailable(): Promise<boolean>
  download(): Promise<void>
  /** Restarts the app with the latest code that was downloaded. */
  restart(): Promise<void>
}
