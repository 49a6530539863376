import { randomUUID } from '@/platform/crypto'
import { stored } from '../stored'

/** The id of this installation. Whoever asks first makes it; all who ask meanwhile get the same. */
export async function fetchPpid(): Promise<string> {
  const record =
    (await stored.PPID.get()) ??
    (await stored.PPID.update((made) => made ?? { ppid: randomUUID(), version: 1 }))
  return record.ppid
}
