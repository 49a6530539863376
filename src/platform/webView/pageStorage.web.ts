import { originOf } from '@/lib/originOf'

const keyOf = (address: string) => `storage of ${originOf(address)}`

/** What the pages of each origin have stored, as the entries of a map in JSON. */
export const pageStorage = {
  read: (address: string) => localStorage.getItem(keyOf(address)) ?? '[]',
  write: (address: string, entries: string) => localStorage.setItem(keyOf(address), entries),
}
