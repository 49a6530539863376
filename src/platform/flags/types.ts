/** Who asks: the flag service can serve a value to one station, one version or one install. */
export type FlagContext = {
  kind: 'multi'
  user: { key: string; flavor: string }
  application: { key: string; flavor: string; version: string }
  device: { key: string; os: string }
}

/**
 * The flag service's client. A variation answers from memory, and gives the default back
 * when the service has no value of that kind for the key.
 */
export type FlagService = {
  /** Fails when the service fails or has not answered within five seconds. */
  identify(context: FlagContext): Promise<void>
  stringVariation(key: string, defaultValue: string): string
  numberVariation(key: string, defaultValue: number): number
  boolVariation(key: string, defaultValue: boolean): boolean
  jsonVariation(key: string, defaultValue: unknown): unknown
  /** Counts an event for the service's experiments. */
  track(name: string, data?: Record<string, unknown>, metricValue?: number): void
  /** Calls `listener` after each change of the served values; the result removes it. */
  onChange(listener: () => void): () => void
  /** Every served value by its key. */
  allFlags(): Record<string, unknown> | undefined
}
