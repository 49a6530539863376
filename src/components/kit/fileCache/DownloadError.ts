import { Constants } from './Constants'

/** The server responded, but not with the expected file. */
export class DownloadError extends Error {
  override name = 'DownloadError'

  constructor() {
    super(Constants.DOWNLOAD_ERR_MSG)
  }
}
