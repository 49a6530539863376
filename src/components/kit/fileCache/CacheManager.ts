import { md5 } from 'js-md5'
import { ageOf } from '@/lib/ageOf'
import { inTime } from '@/lib/inTime'
import { fileCache } from '@/platform/fileCache'
import { CacheEntry } from './CacheEntry'
import { Constants } from './Constants'
import { DownloadError } from './DownloadError'

const LONGEST_DOWNLOAD_MS = 15_000

type Check = (text: string) => boolean

/** Keeps downloaded files on the device, one for each address. */
export class CacheManager {
  /** The running downloads by address; later callers wait for the first. */
  private static downloads = new Map<string, Promise<void>>()

  /**
   * The address's file, downloaded again once it is a day old, or as many seconds as told. A new file whose text is not
   * `isSound` counts as a failed download.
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

/** The file gets its name only when it is whole, so that no reader takes a part or an error page for it. */
async function download(address: string, path: string, isSound?: Check) {
  const partial = `${path}.part`
  const status = await inTime(fileCache.download(address, partial), LONGEST_DOWNLOAD_MS)
  if (status !== 200) throw new DownloadError()
  if (isSound && !isSound(await fileCache.readText(partial, 'utf8'))) throw new DownloadError()
  await fileCache.move(partial, path)
}
