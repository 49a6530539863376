import { Directory, File, Paths } from 'expo-file-system'
import { toNetworkUrl } from '../networkUrl'
import type { FileCache } from './types'

export type * from './types'

export const fileCache: FileCache = {
  get cachesDirectory() {
    return Paths.cache.uri.replace(/\/$/, '')
  },
  makeDirectory: async (path) => new Directory(path).create({ intermediates: true, idempotent: true }),
  async modifiedAt(path) {
    const file = new File(path)
    return file.exists ? file.modificationTime : null
  },
  // Use `fetch`, because the package's own download function doesn't return the status.
  async download(url, path) {
    const response = await fetch(toNetworkUrl(url))
    new File(path).write(new Uint8Array(await response.arrayBuffer()))
    return response.status
  },
  move: (from, to) => new File(from).move(new File(to), { overwrite: true }),
  readText: (path, encoding) => (encoding === 'base64' ? new File(path).base64() : new File(path).text()),
  async remove(path) {
    const { exists, isDirectory } = Paths.info(path)
    if (exists) new (isDirectory ? Directory : File)(path).delete()
  },
}
