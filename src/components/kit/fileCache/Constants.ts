import { fileCache, type FileEncoding } from '@/platform/fileCache'

export const Constants = {
  DEFAULT_ENCODING: 'utf8' as FileEncoding,
  /** Asked of the phone with the first file, not at the start. */
  get BASE_DIR() {
    return `${fileCache.cachesDirectory}/brakmont`
  },
  /** How long a file stays fresh unless told otherwise, in milliseconds. */
  DAY: 24 * 60 * 60 * 1000,
  DOWNLOAD_ERR_MSG: 'There was an error downloading the file.',
}
