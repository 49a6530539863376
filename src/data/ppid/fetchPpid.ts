import { randomUUID } from 'expo-crypto'
import { LocalStorageWrapper } from '@/platform/keyValueStore'

export type PpidRecord = { ppid: string; version: number }

const KEY = 'ppid'

/** The id of this installation. Whoever asks first makes it; all who ask meanwhile get the same. */
export async function fetchPpid(): Promise<string> {
  const record =
    (await LocalStorageWrapper.get<PpidRecord>(KEY)) ??
    (await LocalStorageWrapper.update<PpidRecord>(KEY, (made) => made ?? { ppid: randomUUID(), version: 1 }))
  return record.ppid
}
