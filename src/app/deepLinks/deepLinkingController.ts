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
import { withTimeout } from '@/lib/withTimeout'
import { ensureFullUrl, getUrlParams, isDocument, isOnSite } from '@/lib/links'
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

/** Schemes that run code or access the device. Links with these schemes are ignored. */
const REFUSED_SCHEME = /^(javascript|data|vbscript|blob|file|content|intent):/i

/** Last resort: shows an error message and opens the main screen. */
export function defaultHandler(): boolean {
  showSnackBar({
    message: SNACKBAR_STRING_OPTIONS.LOADING_ERROR,
    closeText: SNACKBAR_STRING_OPTIONS.TRY_AGAIN_ERROR,
    prefixLabel: SNACKBAR_STRING_OPTIONS.ERROR_LABEL,
    isActionResult: true,
  })
  navigate(SCREENS.MAIN)
  return true
}

/**
 * Opens sites of the configured domains in the app's web view. Opens documents and all other sites outside of the app.
 * Returns false for pages of the station's own site.
 */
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

/**
 * Returns the link as an absolute URL. If the link leads to the station's site, the URL starts exactly with `siteBase`,
 * even if the link writes the host in capital letters.
 */
function resolveLink(link: string, siteBase: string): string {
  const url = ensureFullUrl(link, siteBase)
  return isOnSite(url, siteBase) ? siteBase + getUrlParams(url) : url
}

/** Whether the sign-in page returns to this URL. The identity service handles the URL, so the app must not open it. */
const isSignInReturn = (url: string, siteBase: string) =>
  isOnSite(url, siteBase) && new URL(url).pathname.replace(/\/$/, '') === AUTH_RETURN_PATH

/** Maximum wait for a link's content. After that, the web view screen shows a spinner while the search continues. */
const SEARCH_TIMEOUT_MS = 1000

/** Number of links followed so far, to detect that the reader has followed another link during a search. */
let links = 0

/** Passes the link to one handler after another, until one of them opens it. */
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
  const content = await withTimeout(search, SEARCH_TIMEOUT_MS).catch(() => undefined)
  // If the reader has followed another link during the search, don't cover the screen of that link.
  if (turn !== links) return

  if (content) push(...content)
  else if (
    !handleCustomWebview(selectCustomTeaserConfig(), station, true, url, siteBase) &&
    !handleWebview(url, station, { search, retrySearch: lookUp })
  )
    defaultHandler()
}
