import { ERRORS, type ErrorCategory } from '@/lib/errors'
import { reportError } from '@/platform/crashReporter'

type DeepLinkController = (url: string) => Promise<void>

let controller: DeepLinkController = () => Promise.reject(new Error('No deep-link controller is connected'))

/** Sets the function that opens links. It is in `src/app`, from which other folders can't import. */
export const connectDeepLinks = (connected: DeepLinkController) => {
  controller = connected
}

/** Link that is being opened. This can take seconds, because the app first searches for the link's content. */
let openingLink: { url: string } | undefined
/** For this time after a link has opened, further taps on it are ignored. They may belong to a double tap. */
const DOUBLE_TAP_MS = 500

/**
 * Opens any URL, absolute or relative to the station's website. Reports a failure, and ignores further taps on the same
 * link while it is being opened.
 */
export const openLink = (url: string, category: ErrorCategory = ERRORS.OPEN_URL): void => {
  if (openingLink?.url === url) return
  const link = (openingLink = { url })
  const end = () => {
    if (openingLink === link) openingLink = undefined
  }
  controller(url)
    .catch((error) => reportError(error, category))
    .finally(() => setTimeout(end, DOUBLE_TAP_MS))
}
