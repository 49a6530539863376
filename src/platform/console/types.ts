export type Console = {
  /** Stops all log output of the app and its SDKs on the device. Errors still go to the crash reporter. */
  silenceConsole(): void
}
