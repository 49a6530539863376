import { hosts } from '@stations/hosts'
import { selectBundleId } from '@/config'
import { toLocalUrl } from '@/platform/localServices/localUrl'

/**
 * URL of YouTube's player script. In builds that use local services instead of the real ones, this is a local URL,
 * because a browser's service worker can't redirect requests from iframes.
 */
export const getPlayerScriptUrl = () => toLocalUrl(`${hosts.youTube}/iframe_api`)

/**
 * Base URL of pages with YouTube's player. The player only works if the app identifies itself with its id in this form.
 * It refuses a page that claims to be YouTube's own site.
 */
export const getPlayerPageUrl = () => `https://${selectBundleId().toLowerCase()}`
