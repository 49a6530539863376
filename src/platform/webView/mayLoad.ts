import { openUrl } from '../openUrl'
import type { WebViewProps } from './types'

export const isWebAddress = (url: string) => /^https?:/i.test(url)

const openWithSystem = (url: string) => {
  openUrl(url).catch(() => {
    // Nothing opens it: the page stays as it is.
  })
}

/**
 * What a link for an Android app (`intent:`) is about: the address within, or the page for phones without that app.
 * As it stands, such a link could start any part of any app.
 */
function addressWithin(intent: string): string {
  const [place, settings = ''] = intent.slice('intent:'.length).split('#Intent;')
  const values = new URLSearchParams(settings.replaceAll(';', '&'))
  const address = values.has('scheme') ? `${values.get('scheme')}:${place}` : ''
  return [address, values.get('S.browser_fallback_url') ?? ''].find(isWebAddress) ?? address
}

/** Decides about an address that a page leads to. What is no web page (`tel:`, `mailto:`) opens outside. */
export function mayLoad(
  url: string,
  { shouldLoad, openOutside = openWithSystem }: Pick<WebViewProps, 'shouldLoad' | 'openOutside'>,
): boolean {
  if (url.startsWith('about:')) return true
  if (isWebAddress(url)) return shouldLoad?.(url) ?? true
  openOutside(/^intent:/i.test(url) ? addressWithin(url) : url)
  return false
}
