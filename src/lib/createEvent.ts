/** Something that happens now and then: `tell` calls everybody who listens. */
export function createEvent<Value = void>() {
  const listeners = new Set<(value: Value) => void>()
  return {
    tell: (value: Value) => [...listeners].forEach((listener) => listener(value)),

    /** The result ends it. */
    listen(listener: (value: Value) => void) {
      listeners.add(listener)
      return () => void listeners.delete(listener)
    },
  }
}
