import AsyncStorage from '@react-native-async-storage/async-storage'
import { createQueue } from '@/lib/createQueue'

/** One for each key that `update` changes. */
const queues = new Map<string, ReturnType<typeof createQueue>>()

/**
 * What the app keeps on the device. Values come back as they were stored: a text as a text,
 * a number as a number, a record as a record. A failure of the store reaches the caller.
 */
export const LocalStorageWrapper = {
  /** The stored value, or null when nothing is stored or what is stored cannot be read. */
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

  /**
   * Stores what `change` makes of the stored value, and gives it back. Changes of one key run one
   * after another, so that none undoes another's.
   */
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
