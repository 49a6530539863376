/*
 * Keeps files and folders in one map from URI to entry, which the path objects and `info` share. A
 * path object holds only its URI, so two objects with the same URI see the same content.
 */
import { SharedObject } from './sharedObjects'

type Entry = { data?: Buffer; time: number }

/** Simulates the phone's file system in memory. */
export function createFileSystem() {
  const entries = new Map<string, Entry>() // folders have no data
  const plain = (uri: string) => uri.replace(/\/+$/, '')
  const keep = (uri: string, data?: Buffer) => void entries.set(plain(uri), { data, time: Date.now() })

  class FileSystemPath extends SharedObject {
    constructor(readonly uri: string) {
      super()
    }
    validatePath() {}
    delete() {
      // Also removes what lies inside a folder. The added slash keeps siblings apart: deleting
      // `/a` removes `/a` and `/a/b`, but not `/ab`.
      for (const uri of entries.keys()) if (`${uri}/`.startsWith(`${plain(this.uri)}/`)) entries.delete(uri)
    }
  }

  class FileSystemDirectory extends FileSystemPath {
    create() {
      keep(this.uri)
    }
  }

  class FileSystemFile extends FileSystemPath {
    get exists() {
      // An empty file exists, since its buffer is still defined; a folder doesn't count as a file.
      return entries.get(this.uri)?.data !== undefined
    }
    get modificationTime() {
      return entries.get(this.uri)?.time ?? null
    }
    write(data: Uint8Array) {
      keep(this.uri, Buffer.from(data))
    }
    private read() {
      const data = entries.get(this.uri)?.data
      if (!data) throw new Error(`There is no file ${this.uri}`)
      return data
    }
    async text() {
      return this.read().toString()
    }
    async base64() {
      return this.read().toString('base64')
    }
    async move(to: FileSystemFile) {
      // Reading comes first, so a missing source throws before the target is touched.
      to.write(this.read())
      this.delete()
    }
  }

  return {
    cacheDirectory: 'file:///data/cache/',
    FileSystemDirectory,
    FileSystemFile,
    info(uri: string) {
      const entry = entries.get(plain(uri))
      return { exists: entry !== undefined, isDirectory: entry ? !entry.data : null }
    },
  }
}
