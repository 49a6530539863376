/*
 * Keeps short texts in IndexedDB, encrypted with AES-GCM. One object store holds each ciphertext
 * with its `iv` under the entry's name, and another holds the single key. Reads and writes share
 * the database and the key, which are kept as promises, so that simultaneous first calls don't
 * repeat the work.
 */
import type { SecureStore } from './types'

type Sealed = { iv: Uint8Array<ArrayBuffer>; sealed: ArrayBuffer }

const DATABASE = 'secureStore'
const ENTRIES = 'entries'
const KEYS = 'keys'

const settled = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result)
    request.onerror = () => reject(request.error)
  })

function openDatabase(): Promise<IDBDatabase> {
  const request = indexedDB.open(DATABASE, 1)
  request.onupgradeneeded = () => {
    request.result.createObjectStore(ENTRIES)
    request.result.createObjectStore(KEYS)
  }
  return settled(request)
}

let database: Promise<IDBDatabase> | undefined

async function table(name: string, mode: IDBTransactionMode = 'readonly') {
  database ??= openDatabase()
  return (await database).transaction(name, mode).objectStore(name)
}

/** Browsers store the key but never export it, so the data on the disk can't be decrypted without the browser. */
async function encryptionKey(): Promise<CryptoKey> {
  // Generated before the transaction opens, even if a stored key then wins. IndexedDB commits a
  // transaction that has no pending requests, so waiting for the key between `get` and `put` would
  // make `put` fail. Both requests share one readwrite transaction, so two tabs can't each store a
  // key of their own.
  const fresh = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ])
  const keys = await table(KEYS, 'readwrite')
  const stored = await settled<CryptoKey | undefined>(keys.get(DATABASE))
  if (stored) return stored
  await settled(keys.put(fresh, DATABASE))
  return fresh
}

let key: Promise<CryptoKey> | undefined

export const secureStore: SecureStore = {
  async get(name) {
    const entry = await settled<Sealed | undefined>((await table(ENTRIES)).get(name))
    if (!entry) return null
    const text = await crypto.subtle.decrypt(
      { name: 'AES-GCM', iv: entry.iv },
      await (key ??= encryptionKey()),
      entry.sealed,
    )
    return new TextDecoder().decode(text)
  },

  async set(name, text) {
    // AES-GCM must not use an IV twice with the same key, so each write draws a new one, and `get`
    // needs it to decrypt.
    const iv = crypto.getRandomValues(new Uint8Array(12))
    const sealed = await crypto.subtle.encrypt(
      { name: 'AES-GCM', iv },
      await (key ??= encryptionKey()),
      new TextEncoder().encode(text),
    )
    await settled((await table(ENTRIES, 'readwrite')).put({ iv, sealed } satisfies Sealed, name))
  },

  async remove(name) {
    await settled((await table(ENTRIES, 'readwrite')).delete(name))
  },
}
