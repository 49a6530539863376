export type CrashReporter = {
  /** Reports a non-fatal error under a category. Only the error's name, message and stack are sent. */
  recordError(error: Error, category: string): void
  /** Adds a line to the log that is sent with the next crash report. */
  log(text: string): void
  /** Adds an attribute to all later reports. */
  setAttribute(name: string, value: string): void
  /** Crashes the app, so that a developer can check the crash report. */
  crash(): void
}
