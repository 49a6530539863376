import { originOf } from '@/lib/originOf'

const startOfKeys = (address: string) => `page ${originOf(address)} `

/** What the pages of each origin have stored. Each entry is kept by itself: two open pages may store something. */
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
      // There is no room: the page has it until it closes.
    }
  },
}
