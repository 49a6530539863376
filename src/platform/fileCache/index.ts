import * as FileSystem from 'expo-file-system/legacy'
import { localAddress } from '../localServices/localAddress'
import type { FileCache } from './types'

export type * from './types'

/** The newer interface of the file system does not tell the status of a download. */
export const fileCache: FileCache = {
  cachesDirectory: (FileSystem.cacheDirectory ?? '').replace(/\/$/, ''),
  makeDirectory: (path) => FileSystem.makeDirectoryAsync(path, { intermediates: true }),
  async modifiedAt(path) {
    const file = await FileSystem.getInfoAsync(path)
    return file.exists ? file.modificationTime * 1000 : null
  },
  download: async (url, path) => (await FileSystem.downloadAsync(localAddress(url), path)).status,
  move: (from, to) => FileSystem.moveAsync({ from, to }),
  readText: (path, encoding) => FileSystem.readAsStringAsync(path, { encoding }),
  remove: (path) => FileSystem.deleteAsync(path, { idempotent: true }),
}
