import { randomUUID } from '@/platform/crypto'
import { stored } from '../stored'

/** Returns the id of this installation for ads. The first call creates it, and concurrent calls get the same id. */
export async function fetchPpid(): Promise<string> {
  const record =
    (await stored.PPID.get()) ??
    (await stored.PPID.update((made) => made ?? { ppid: randomUUID(), version: 1 }))
  return record.ppid
}
