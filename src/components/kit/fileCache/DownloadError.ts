import { Constants } from './Constants'

/** The server answered, but not with the file. */
export class DownloadError extends Error {
  override name = 'DownloadError'

  constructor() {
    super(Constants.DOWNLOAD_ERR_MSG)
  }
}
