export type CrashReporter = {
  /** Records a non-fatal error under a category: its name, message and stack, and nothing else of it. */
  recordError(error: Error, category: string): void
  /** Adds a line to the log that goes with the next crash report. */
  log(text: string): void
  /** Goes with every later report. */
  setAttribute(name: string, value: string): void
  /** Ends the app, so that a developer sees the report of it. */
  crash(): void
}
