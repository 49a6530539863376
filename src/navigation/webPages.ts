import { push } from './navigationRef'
import type { WebviewScreenParams } from './routeParams'
import { SCREENS } from './screens'

/** The page that the custom teaser opens, and the link on the station's site that opens it too. */
type CustomPage = {
  webUrl?: string
  deepLinkPath?: string
  handlerType?: string
  allowedOrigins?: string[]
}

/** Opens a secure page inside the app; answers false for any other address. */
export function handleWebview(
  uri: string,
  station: string,
  search?: Pick<WebviewScreenParams, 'search' | 'findInstead'>,
): boolean {
  if (!uri.startsWith('https')) return false
  push(SCREENS.WEB_VIEW, { uri, station, ...search })
  return true
}

/** Opens the custom teaser's page; with the link test only for the link that stands for it. */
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
