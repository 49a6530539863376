import { toLocalUrl } from '../localServices/localUrl'
import { simulator } from '../simulator.web'
import { parseSafeUrl } from './parseSafeUrl'
import type { OpenUrl } from './types'

export const openUrl: OpenUrl = async (url) => {
  const { href } = parseSafeUrl(url)
  simulator.record('openedUrls', href)
  // The service worker can't redirect the request of a new window.
  window.open(toLocalUrl(href), '_blank', 'noopener')
}
