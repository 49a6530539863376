import {
  selectAssociatedDomain,
  selectBaseSiteUrl,
  selectCustomTeaserConfig,
  selectPropertyConfigId,
  selectPropertyConfigSiteSlug,
  selectWebViewDomains,
} from '@/config'
import { showSnackBar } from '@/components/kit/snackBar'
import { selectBaseUrl } from '@/data/config'
import { store } from '@/data/store'
import { SNACKBAR_STRING_OPTIONS } from '@/data/strings'
import { AUTH_RETURN_PATH } from '@/data/user'
import { ERRORS } from '@/lib/errors'
import { inTime } from '@/lib/inTime'
import { ensureFullUrl, getUrlParams, isOnSite } from '@/lib/links'
import { handleCustomWebview, handleWebview, navigate, push, SCREENS } from '@/navigation'
import { reportError } from '@/platform/crashReporter'
import { openUrl } from '@/platform/openUrl'
import {
  handleWidgetInstallAnalytics,
  handleWidgetTapAnalytics,
  isWidgetDeeplinkUrl,
} from '@/services/widget'
import { findContent } from './contentLinks'
import { handleBaseUrl, handleSignUpUrl, handleSpecialCase } from './specialCases'

/** Schemes that run code or reach into the device; a link of this kind opens nothing. */
const REFUSED_SCHEME = /^(javascript|data|vbscript|blob|file|content|intent):/i

/** The last resort: tells the reader and shows the main screen. */
export function defaultHandler(): boolean {
  showSnackBar({
    message: SNACKBAR_STRING_OPTIONS.LOADING_ERROR,
    closeText: SNACKBAR_STRING_OPTIONS.TRY_AGAIN_ERROR,
    prefixLabel: SNACKBAR_STRING_OPTIONS.ERROR_LABEL,
    isAnswer: true,
  })
  navigate(SCREENS.MAIN)
  return true
}

/** The phone's web pages show none: they only put it among the downloads. */
const isDocument = (url: string) => /\.(pdf|docx?|xlsx?|pptx?|csv|zip)$/i.test(new URL(url).pathname)

/** Documents and other sites open in the browser, the sites of the configured domains inside the app. */
export function handleExternalLink(url: string, siteBase: string): boolean {
  if (!isDocument(url)) {
    if (selectWebViewDomains().includes(new URL(url).hostname)) {
      push(SCREENS.WEB_VIEW, { uri: url })
      return true
    }
    if (isOnSite(url, siteBase)) return false
  }
  openUrl(url).catch((error) => reportError(error, ERRORS.OPEN_URL))
  return true
}

/** The link in full; one to the station's site begins with the site's address as the app knows it. */
function resolveLink(link: string, siteBase: string): string {
  const url = ensureFullUrl(link, siteBase)
  return isOnSite(url, siteBase) ? siteBase + getUrlParams(url) : url
}

/** The way back from signing in is the identity service's, not ours to open. */
const isSignInReturn = (url: string, siteBase: string) =>
  isOnSite(url, siteBase) && new URL(url).pathname.replace(/\/$/, '') === AUTH_RETURN_PATH

/** So long a link may open nothing; then its page opens, and says that it is loading while the search goes on. */
const LONGEST_PAUSE_MS = 1000

/** How many links have been followed. */
let links = 0

/** Offers the URL to one handler after another; the first that knows it opens it. */
export async function deepLinkingController(link: string): Promise<void> {
  const siteBase = selectBaseSiteUrl() ?? ''
  const station = selectPropertyConfigId()
  let url = resolveLink(link, siteBase)
  if (isWidgetDeeplinkUrl(url)) {
    url = handleWidgetTapAnalytics(url)
    void handleWidgetInstallAnalytics()
  }

  if (REFUSED_SCHEME.test(url) || isSignInReturn(url, siteBase)) return
  const turn = ++links

  const isOpened =
    handleExternalLink(url, siteBase) ||
    handleSpecialCase(url, station) ||
    handleSignUpUrl(url) ||
    handleBaseUrl(url)
  if (isOpened) return

  const lookUp = () =>
    findContent(url, {
      siteBase,
      contentBase: selectBaseUrl(store.getState()),
      siteSlug: selectPropertyConfigSiteSlug(),
      associatedDomain: selectAssociatedDomain() ?? '',
    })
  const search = lookUp()
  const content = await inTime(search, LONGEST_PAUSE_MS).catch(() => undefined)
  // The reader has followed another link meanwhile, and would find this one above it.
  if (turn !== links) return

  if (content) push(...content)
  else if (
    !handleCustomWebview(selectCustomTeaserConfig(), station, true, url, siteBase) &&
    !handleWebview(url, station, { search, findInstead: lookUp })
  )
    defaultHandler()
}
