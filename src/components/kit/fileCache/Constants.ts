import { fileCache, type FileEncoding } from '@/platform/fileCache'

export const Constants = {
  DEFAULT_ENCODING: 'utf8' as FileEncoding,
  /** A getter, so that the app only requests the path from Android when it needs the first file. */
  get BASE_DIR() {
    return `${fileCache.cachesDirectory}/brakmont`
  },
  /** Default maximum age of a cached file, in milliseconds. */
  DAY: 24 * 60 * 60 * 1000,
  DOWNLOAD_ERR_MSG: 'There was an error downloading the file.',
}
