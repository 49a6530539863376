type Listener = (payload: unknown) => void

const MAX_LIST_LENGTH = 1000
const isOffered = process.env.NODE_ENV !== 'production' || !!process.env.EXPO_PUBLIC_SIMULATOR
const listeners = new Map<string, Set<Listener>>()

/**
 * Simulates a phone in the browser. The browser adapters record here what they would pass to the phone, and listen for
 * events that a phone would send. Developer and test builds expose the simulator as `window.platform`:
 *
 *   window.platform.lists.analytics            recorded entries, oldest first
 *   window.platform.send('pushOpened', {...})  simulates an event from the phone
 */
export const simulator = {
  lists: {} as Record<string, unknown[]>,

  record(list: string, entry: unknown) {
    if (!isOffered) return
    const entries = (this.lists[list] ??= [])
    entries.push(entry)
    if (entries.length > MAX_LIST_LENGTH) entries.shift()
  },

  /** Calls `listener` for each event with this name. Returns a function that removes the listener. */
  on(event: string, listener: Listener) {
    const those = listeners.get(event) ?? new Set()
    listeners.set(event, those.add(listener))
    return () => {
      those.delete(listener)
    }
  },

  send(event: string, payload?: unknown) {
    listeners.get(event)?.forEach((listener) => listener(payload))
  },
}

declare global {
  interface Window {
    platform?: typeof simulator
  }
}

if (isOffered) window.platform = simulator
