import { ERRORS } from '@/lib/errors'
import { reportError } from '@/platform/crashReporter'

type DeepLinkController = (url: string) => Promise<void>

let controller: DeepLinkController = () => Promise.reject(new Error('No deep-link controller is connected'))

/** The app hands over what opens its links; whoever shows a link lies below it. */
export const connectDeepLinks = (connected: DeepLinkController) => {
  controller = connected
}

/** The one entry for every URL that the app is to open, absolute or relative to the station's site. */
export const deepLinkingController: DeepLinkController = (url) => controller(url)

/** For whoever does not wait for the link to open: a failure is reported. */
export const openLink = (url: string): void => {
  deepLinkingController(url).catch((error) => reportError(error, ERRORS.OPEN_URL))
}
