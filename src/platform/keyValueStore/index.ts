import AsyncStorage from '@react-native-async-storage/async-storage'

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

  async remove(...keys: string[]): Promise<void> {
    await AsyncStorage.multiRemove(keys)
  },
}
