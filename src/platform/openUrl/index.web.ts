import { simulator } from '../simulator.web'
import { checkAddress } from './checkAddress'
import type { OpenUrl } from './types'

export const openUrl: OpenUrl = async (url) => {
  const { href } = checkAddress(url)
  simulator.record('openedUrls', href)
  window.open(href, '_blank', 'noopener')
}
