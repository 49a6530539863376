import { originOf } from '@/lib/originOf'

const startOfKeys = (url: string) => `page ${originOf(url)} `

/** Data stored by framed pages, by origin. Each entry has its own key, so open pages don't overwrite each other. */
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
