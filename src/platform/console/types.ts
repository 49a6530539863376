export type Console = {
  /** Nothing of the app's or its SDKs' is written to the device's log; errors go to the crash reporter. */
  silenceConsole(): void
}
