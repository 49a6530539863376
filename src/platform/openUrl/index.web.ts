import { simulator } from '../simulator.web'
import { checkAddress } from './checkAddress'
import type { OpenUrl } from './types'

export const openUrl: OpenUrl = async (url) => {
  checkAddress(url)
  simulator.record('openedUrls', url)
  window.open(url, '_blank', 'noopener')
}
