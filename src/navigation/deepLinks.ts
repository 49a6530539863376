import { ERRORS, type ErrorCategory } from '@/lib/errors'
import { reportError } from '@/platform/crashReporter'

type DeepLinkController = (url: string) => Promise<void>

let controller: DeepLinkController = () => Promise.reject(new Error('No deep-link controller is connected'))

/** The app hands over what opens its links; whoever shows a link lies below it. */
export const connectDeepLinks = (connected: DeepLinkController) => {
  controller = connected
}

/** The link that is being opened. It can take seconds to find out what lies behind one. */
let opening: { url: string } | undefined
/** The second half of a double tap can come when the first has just opened the link. */
const PAUSE_MS = 500

/**
 * The one entry for every URL that the app is to open, absolute or relative to the station's site. A failure is
 * reported, and another tap opens nothing more.
 */
export const openLink = (url: string, category: ErrorCategory = ERRORS.OPEN_URL): void => {
  if (opening?.url === url) return
  const link = (opening = { url })
  const end = () => {
    if (opening === link) opening = undefined
  }
  controller(url)
    .catch((error) => reportError(error, category))
    .finally(() => setTimeout(end, PAUSE_MS))
}
