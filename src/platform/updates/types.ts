/** New versions of the app's code that come without the store. Each call may fail. */
export type AppUpdates = {
  isAvailable(): Promise<boolean>
  download(): Promise<void>
  /** Starts the app anew, with the newest code that was downloaded. */
  restart(): Promise<void>
}
