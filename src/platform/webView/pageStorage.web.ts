import { originOf } from '@/lib/originOf'

const startOfKeys = (url: string) => `page ${originOf(url)} `

/**
 * Stores the data of framed pages, separately for each origin. Each value has its own key in `localStorage`, so that
 * open pages of the same site don't overwrite each other's values.
 */
export const pageStorage = {
  read(url: string): [key: string, value: string][] {
    const start = startOfKeys(url)
    return Object.entries<string>(localStorage)
      .filter(([key]) => key.startsWith(start))
      .map(([key, value]) => [key.slice(start.length), value])
  },

  write(url: string, key: string, value: string | null) {
    try {
      if (value === null) localStorage.removeItem(startOfKeys(url) + key)
      else localStorage.setItem(startOfKeys(url) + key, value)
    } catch {
      // If the storage is full, the page keeps the value until it is closed.
    }
  },
}
