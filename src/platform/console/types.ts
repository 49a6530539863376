export type Console = {
  /** Stops the app and its SDKs from logging to the console. Errors still go to the crash reporter. */
  silenceConsole(): void
}
