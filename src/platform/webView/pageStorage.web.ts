import { originOf } from '@/lib/originOf'

const startOfKeys = (address: string) => `page ${originOf(address)} `

/** Data stored by framed pages, by origin. Each entry has its own key, so open pages don't overwrite each other. */
export const pageStorage = {
  read(address: string): [key: string, value: string][] {
    const start = startOfKeys(address)
    return Object.entries<string>(localStorage)
      .filter(([key]) => key.startsWith(start))
      .map(([key, value]) => [key.slice(start.length), value])
  },

  write(address: string, key: string, value: string | null) {
    try {
      if (value === null) localStorage.removeItem(startOfKeys(address) + key)
      else localStorage.setItem(startOfKeys(address) + key, value)
    } catch {
      // If the storage is full, the page keeps the value until it is closed.
    }
  },
}
