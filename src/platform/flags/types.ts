/** Describes this client: the flag service can serve a value to a single station, version or installation. */
export type FlagContext = {
  kind: 'multi'
  user: { key: string; flavor: string }
  application: { key: string; flavor: string; version: string }
  device: { key: string; os: string }
}

/**
 * Client of the flag service. The variation functions return a value from memory, or the default if the service has no
 * value of that type for the key.
 */
export type FlagService = {
  /**
   * Loads the flags for this client. If the device has cached flags from an earlier run, resolves with these at once,
   * and the latest flags follow as a change. Otherwise, rejects when the service fails or does not respond within five
   * seconds.
   */
  identify(context: FlagContext): Promise<void>
  stringVariation(key: string, defaultValue: string): string
  numberVariation(key: string, defaultValue: number): number
  boolVariation(key: string, defaultValue: boolean): boolean
  jsonVariation(key: string, defaultValue: unknown): unknown
  /** Counts an event for the service's experiments. */
  track(name: string, data?: Record<string, unknown>, metricValue?: number): void
  /** Calls `listener` after each change of the served values. Returns a function that removes the listener. */
  onChange(listener: () => void): () => void
  allFlags(): Record<string, unknown> | undefined
}
