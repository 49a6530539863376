import { openUrl } from '../openUrl'
import type { WebViewProps } from './types'

export const isWebAddress = (url: string) => /^https?:/i.test(url)

const openWithSystem = (url: string) => {
  openUrl(url).catch(() => {
    // Nothing opens it: the page stays as it is.
  })
}

/** Decides about an address that a page leads to. What is no web page (`tel:`, `mailto:`) opens outside. */
export function mayLoad(
  url: string,
  { shouldLoad, openOutside = openWithSystem }: Pick<WebViewProps, 'shouldLoad' | 'openOutside'>,
): boolean {
  if (url.startsWith('about:')) return true
  if (isWebAddress(url)) return shouldLoad?.(url) ?? true
  openOutside(url)
  return false
}
