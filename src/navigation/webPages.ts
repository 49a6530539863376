import { push } from './navigationRef'
import type { WebviewScreenParams } from './routeParams'
import { SCREENS } from './screens'

/**
 * Web page that opens from the custom teaser, a card that the remote configuration can add to the feed. A link to
 * `deepLinkPath` on the station's website opens the same page.
 */
type CustomPage = {
  webUrl?: string
  deepLinkPath?: string
  handlerType?: string
  allowedOrigins?: string[]
}

/** Opens an https page inside the app. Returns false for other URLs. */
export function handleWebview(
  uri: string,
  station: string,
  search?: Pick<WebviewScreenParams, 'search' | 'retrySearch'>,
): boolean {
  if (!uri.startsWith('https')) return false
  push(SCREENS.WEB_VIEW, { uri, station, ...search })
  return true
}

/**
 * Opens the web page of the custom teaser. With `linkTestWanted`, opens it only if `url` is the link to this page.
 * Returns false if nothing was opened.
 */
export function handleCustomWebview(
  page: CustomPage | undefined,
  station: string,
  linkTestWanted = false,
  url = '',
  siteBase = '',
): boolean {
  if (!page?.webUrl?.startsWith('https')) return false
  if (linkTestWanted && url !== siteBase + page.deepLinkPath) return false
  push(SCREENS.WEB_VIEW, {
    uri: page.webUrl,
    station,
    ...(page.handlerType && { handlerType: page.handlerType }),
    ...(page.allowedOrigins && { allowedOrigins: page.allowedOrigins }),
  })
  return true
}
