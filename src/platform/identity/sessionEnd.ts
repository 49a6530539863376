const listeners = new Set<() => void>()

/**
 * Told when the identity provider refuses the reader's credentials, or they are gone from this device: only a new
 * sign-in helps. A lost network ends no session.
 */
export const sessionEnd = {
  announce: () => listeners.forEach((listener) => listener()),

  /** The result ends it. */
  onEnd(listener: () => void) {
    listeners.add(listener)
    return () => void listeners.delete(listener)
  },
}
