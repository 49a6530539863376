/** Creates an emitter for a single type of event. */
export function createEvent<Value = void>() {
  const listeners = new Set<(value: Value) => void>()
  return {
    emit: (value: Value) => [...listeners].forEach((listener) => listener(value)),

    /** Returns a function that removes the listener. */
    listen(listener: (value: Value) => void) {
      listeners.add(listener)
      return () => void listeners.delete(listener)
    },
  }
}
