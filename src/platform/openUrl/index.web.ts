import { simulator } from '../simulator.web'
import { parseSafeUrl } from './parseSafeUrl'
import type { OpenUrl } from './types'

export const openUrl: OpenUrl = async (url) => {
  const { href } = parseSafeUrl(url)
  simulator.record('openedUrls', href)
  window.open(href, '_blank', 'noopener')
}
