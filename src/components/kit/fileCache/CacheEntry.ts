import { fileCache } from '@/platform/fileCache'
import { Constants } from './Constants'

/** Cached file. `cacheHit` is false if the file had to be downloaded. */
export class CacheEntry {
  constructor(
    readonly filePath: string,
    readonly cacheHit: boolean,
  ) {}

  isCacheHit = () => this.cacheHit
  getPath = () => this.filePath
  getData = (encoding = Constants.DEFAULT_ENCODING) => fileCache.readText(this.filePath, encoding)
}
