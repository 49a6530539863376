export type AppStateName = 'active' | 'background' | 'inactive'

export type AppStateSource = {
  current(): AppStateName
  /** Calls `listener` after each change. Returns a function that removes the listener. */
  onChange(listener: (state: AppStateName) => void): () => void
}
