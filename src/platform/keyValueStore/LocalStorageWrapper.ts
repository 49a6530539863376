import AsyncStorage from '@react-native-async-storage/async-storage'
import { createQueue } from '@/lib/createQueue'

/** Queues of `update` calls, by storage key. */
const queues = new Map<string, ReturnType<typeof createQueue>>()

/** Stores values as JSON on the device. Every call rejects when the storage fails. */
export const LocalStorageWrapper = {
  /** Returns the stored value, or null when there is none or it can't be parsed. */
  async get<T = unknown>(key: string): Promise<T | null> {
    const text = await AsyncStorage.getItem(key)
    if (text === null) return null
    try {
      return JSON.parse(text) as T
    } catch {
      return null
    }
  },

  async set(record: Record<string, unknown>): Promise<void> {
    await AsyncStorage.multiSet(
      Object.entries(record).map(([key, value]) => [key, JSON.stringify(value ?? null)]),
    )
  },

  /** Stores and returns the result of `change`. Updates of a key run one at a time, so that none is lost. */
  update<T>(key: string, change: (stored: T | null) => T): Promise<T> {
    const inTurn = queues.get(key) ?? createQueue()
    queues.set(key, inTurn)
    return inTurn(async () => {
      const value = change(await this.get<T>(key))
      await this.set({ [key]: value })
      return value
    })
  },

  async remove(...keys: string[]): Promise<void> {
    await AsyncStorage.multiRemove(keys)
  },
}
