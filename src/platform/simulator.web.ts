/**
 * The browser's stand-in for what only a phone can show. The browser side of an adapter writes here
 * what it would have handed to the phone, and listens for what a phone would have sent.
 * Developer and test builds offer it as `window.platform`:
 *
 *   window.platform.lists.analytics            what was recorded, oldest first
 *   window.platform.send('pushOpened', {...})  an event from the phone
 */
type Listener = (payload: unknown) => void

const LONGEST_LIST = 1000
const isOffered = process.env.NODE_ENV !== 'production' || !!process.env.EXPO_PUBLIC_SIMULATOR
const listeners = new Map<string, Set<Listener>>()

export const simulator = {
  lists: {} as Record<string, unknown[]>,

  record(list: string, entry: unknown) {
    if (!isOffered) return
    const entries = (this.lists[list] ??= [])
    entries.push(entry)
    if (entries.length > LONGEST_LIST) entries.shift()
  },

  /** Calls `listener` for each event of that name; the result removes it. */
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
