import { md5 } from 'js-md5'
import { ageOf } from '@/lib/ageOf'
import { withTimeout } from '@/lib/withTimeout'
import { fileCache } from '@/platform/fileCache'
import { CacheEntry } from './CacheEntry'
import { Constants } from './Constants'
import { DownloadError } from './DownloadError'

const LONGEST_DOWNLOAD_MS = 15_000

type Check = (text: string) => boolean

/** Caches downloaded files on the device, one per URL. */
export class CacheManager {
  /** Running downloads by URL. Further requests for the same URL wait for the running download. */
  private static downloads = new Map<string, Promise<void>>()

  /**
   * Returns the file of a URL. Downloads the file again if it is older than `maxAge` seconds, or a day by default.
   * Rejects if the text of a new file doesn't pass `isSound`.
   */
  static async get(address: string, maxAge?: number, isSound?: Check): Promise<CacheEntry> {
    await fileCache.makeDirectory(Constants.BASE_DIR)
    const path = CacheManager.getFilePath(address)
    const modified = await fileCache.modifiedAt(path)
    const allowedAge = maxAge ? maxAge * 1000 : Constants.DAY
    if (modified !== null && ageOf(modified) < allowedAge) return new CacheEntry(path, true)

    const { downloads } = CacheManager
    const running =
      downloads.get(address) ?? download(address, path, isSound).finally(() => downloads.delete(address))
    downloads.set(address, running)
    await running
    return new CacheEntry(path, false)
  }

  static getFilePath = (address: string) => `${Constants.BASE_DIR}/${md5(address)}`

  static clearFileCache = (address: string) => fileCache.remove(CacheManager.getFilePath(address))

  static async clearCache(): Promise<void> {
    await fileCache.remove(Constants.BASE_DIR)
    await fileCache.makeDirectory(Constants.BASE_DIR)
  }
}

/** Downloads the file under a temporary name, so that `get` never returns a partial file or an error page. */
async function download(address: string, path: string, isSound?: Check) {
  const partial = `${path}.part`
  const status = await withTimeout(fileCache.download(address, partial), LONGEST_DOWNLOAD_MS)
  if (status !== 200) throw new DownloadError()
  if (isSound && !isSound(await fileCache.readText(partial, 'utf8'))) throw new DownloadError()
  await fileCache.move(partial, path)
}
