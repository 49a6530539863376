import { hosts } from '@stations/hosts'
import { selectBundleId } from '@/config'
import { toLocalUrl } from '@/platform/localServices/localUrl'

/**
 * URL of YouTube's player script. In builds with local services, this is a local URL, because the service worker that
 * redirects the app's requests can't redirect requests from iframes.
 */
export const getPlayerScriptUrl = () => toLocalUrl(`${hosts.youTube}/iframe_api`)

/**
 * Base URL of pages with YouTube's player. The player only works if this URL contains the app's id. With a URL of
 * YouTube's own site, it plays nothing.
 */
export const getPlayerPageUrl = () => `https://${selectBundleId().toLowerCase()}`
