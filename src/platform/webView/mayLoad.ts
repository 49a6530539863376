import { openUrl } from '../openUrl'
import type { WebViewProps } from './types'

export const isWebUrl = (url: string) => /^https?:/i.test(url)

const openWithSystem = (url: string) => {
  openUrl(url).catch(() => {
    // If nothing can open the URL, the page stays as it is.
  })
}

/**
 * Returns the URL inside an `intent:` link, if possible a web URL. Opening the link itself would be unsafe, because a
 * page could start any Android app with it.
 */
function extractIntentUrl(intent: string): string {
  const [place, settings = ''] = intent.slice('intent:'.length).split('#Intent;')
  const values = new URLSearchParams(settings.replaceAll(';', '&'))
  const address = values.has('scheme') ? `${values.get('scheme')}:${place}` : ''
  return [address, values.get('S.browser_fallback_url') ?? ''].find(isWebUrl) ?? address
}

/** Decides whether a page may load a URL. URLs that are not web pages (`tel:`, `mailto:`) open outside. */
export function mayLoad(
  url: string,
  { shouldLoad, openOutside = openWithSystem }: Pick<WebViewProps, 'shouldLoad' | 'openOutside'>,
): boolean {
  if (url.startsWith('about:')) return true
  if (isWebUrl(url)) return shouldLoad?.(url) ?? true
  openOutside(/^intent:/i.test(url) ? extractIntentUrl(url) : url)
  return false
}
