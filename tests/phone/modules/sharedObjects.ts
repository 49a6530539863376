/**
 * Keeps a set of listeners for each event name and calls them synchronously, in the order they
 * were added. Adding the same function twice for an event registers it once, so a single `remove`
 * ends it. Emitting an event without listeners does nothing.
 */
type Listener = (...payload: unknown[]) => void

/** Base classes of Expo's native modules and objects. The JavaScript of Expo's packages extends them. */
export class EventEmitter {
  private listeners = new Map<string, Set<Listener>>()

  addListener(name: string, listener: Listener) {
    this.listeners.set(name, (this.listeners.get(name) ?? new Set()).add(listener))
    return { remove: () => this.removeListener(name, listener) }
  }
  removeListener(name: string, listener: Listener) {
    this.listeners.get(name)?.delete(listener)
  }
  removeAllListeners(name: string) {
    this.listeners.delete(name)
  }
  emit(name: string, ...payload: unknown[]) {
    for (const listener of this.listeners.get(name) ?? []) listener(...payload)
  }
}
export class SharedObject extends EventEmitter {
  release() {}
}
export class SharedRef extends SharedObject {}
export class NativeModule extends EventEmitter {}
