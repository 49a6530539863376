import { md5 } from 'js-md5'
import { ageOf } from '@/lib/ageOf'
import { withTimeout } from '@/lib/withTimeout'
import { fileCache } from '@/platform/fileCache'
import { CacheEntry } from './CacheEntry'
import { Constants } from './Constants'
import { DownloadError } from './DownloadError'

const DOWNLOAD_TIMEOUT_MS = 15_000

type Check = (text: string) => boolean

/** Caches downloaded files on the device, one per URL. */
export class CacheManager {
  /** Running downloads by URL. Further requests for the same URL wait for the running download. */
  private static downloads = new Map<string, Promise<void>>()

  /**
   * Returns the file of a URL. Downloads the file again if it is older than `maxAge` seconds. The default is one day.
   * Rejects if the text of a new file doesn't pass `isValid`.
   */
  static async get(url: string, maxAge?: number, isValid?: Check): Promise<CacheEntry> {
    await fileCache.makeDirectory(Constants.BASE_DIR)
    const path = CacheManager.getFilePath(url)
    const modified = await fileCache.modifiedAt(path)
    const allowedAge = maxAge ? maxAge * 1000 : Constants.DAY
    if (modified !== null && ageOf(modified) < allowedAge) return new CacheEntry(path, true)

    const { downloads } = CacheManager
    const running = downloads.get(url) ?? download(url, path, isValid).finally(() => downloads.delete(url))
    downloads.set(url, running)
    await running
    return new CacheEntry(path, false)
  }

  static getFilePath = (url: string) => `${Constants.BASE_DIR}/${md5(url)}`

  static clearFileCache = (url: string) => fileCache.remove(CacheManager.getFilePath(url))

  static async clearCache(): Promise<void> {
    await fileCache.remove(Constants.BASE_DIR)
    await fileCache.makeDirectory(Constants.BASE_DIR)
  }
}

/** Downloads the file under a temporary name, so that `get` never returns a partial file or an error page. */
async function download(url: string, path: string, isValid?: Check) {
  const partial = `${path}.part`
  const status = await withTimeout(fileCache.download(url, partial), DOWNLOAD_TIMEOUT_MS)
  if (status !== 200) throw new DownloadError()
  if (isValid && !isValid(await fileCache.readText(partial, 'utf8'))) throw new DownloadError()
  await fileCache.move(partial, path)
}
