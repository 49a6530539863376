export type AppStateName = 'active' | 'background' | 'inactive'

export type AppStateSource = {
  current(): AppStateName
  /** Calls `listener` after each change; the result removes it. */
  onChange(listener: (state: AppStateName) => void): () => void
}
