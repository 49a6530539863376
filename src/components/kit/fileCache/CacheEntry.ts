import { fileCache } from '@/platform/fileCache'
import { Constants } from './Constants'

/** A file of the cache, as one look-up found or fetched it. */
export class CacheEntry {
  constructor(
    readonly filePath: string,
    /** True when no download was needed. */
    readonly cacheHit: boolean,
  ) {}

  isCacheHit = () => this.cacheHit
  getPath = () => this.filePath
  getData = (encoding = Constants.DEFAULT_ENCODING) => fileCache.readText(this.filePath, encoding)
}
