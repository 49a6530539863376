import { selectTopNavBar, selectWebViewSections, setExperimentValue } from '@/config'
import { selectNewsTabHasShorts } from '@/data/shorts'
import { store } from '@/data/store'
import { getRadarRoute, hasTrafficMap, MAP_TYPES } from '@/data/weather'
import { getUrlParams } from '@/lib/links'
import { handleWebview, navigate, navigateByLink, push, SCREENS } from '@/navigation'
import { showAlert } from '@/platform/alert'

const VERIFIED_MESSAGE =
  'message=Your%20email%20was%20verified.%20You%20can%20continue%20using%20the%20application.'

/** If the link names an experiment and a group, puts this install into that group and returns true. */
function handleExperimentOverride(url: string): boolean {
  const query = new URLSearchParams(url.split('?')[1] ?? '')
  const name = query.get('experimentName')
  const group = query.get('experimentGroup')
  if (!name || !group) return false
  void setExperimentValue(name, group).catch(() => {})
  return true
}

function pathAndQuery(url: string): { path: string; query: URLSearchParams } {
  try {
    const { pathname, searchParams } = new URL(url)
    return { path: pathname.replace(/(.)\/$/, '$1'), query: searchParams }
  } catch {
    return { path: '/', query: new URLSearchParams() }
  }
}

function openNews() {
  if (!selectNewsTabHasShorts(store.getState())) navigate(SCREENS.NEWS_FEED)
  // `pop` also closes a story that was opened from a short, because that story is inside the tab.
  else navigate(SCREENS.NEWS_FEED, { screen: SCREENS.SHORTS, pop: true })
}

/**
 * Opens a news section in the News tab. If that tab shows the story shorts, it has no sections: the section "/" then
 * opens the shorts, and all other sections open on a separate screen.
 */
function openSection(title: string, url: string) {
  if (!selectNewsTabHasShorts(store.getState()))
    navigate(SCREENS.MAIN, { screen: SCREENS.NEWS_FEED, params: { screen: title } })
  else if (url === '/') openNews()
  else push(SCREENS.EXPLORE_FEED_LIST, { sectionInfo: { url, name: title, displayName: title } })
}

/**
 * Opens links to a tab, a map or a news section, and links that are configured to open as web pages. Returns false for
 * other links.
 */
export function handleSpecialCase(url: string, stationId: string | undefined): boolean {
  const experimentApplied = handleExperimentOverride(url)
  const { path, query } = pathAndQuery(url)
  if (path === '/' && !experimentApplied) return false
  if (query.has('supportSignUp') || query.has('supportForgotPassword')) return false

  const isTraffic = /^(\/news|\/weather)?\/traffic$/i.test(path)
  const { sections } = selectTopNavBar()
  const section = sections.find((each) => each.path === path)
  if (/^\/(watch|live)/i.test(path)) navigate(SCREENS.MAIN, { screen: SCREENS.WATCH })
  else if (isTraffic && hasTrafficMap())
    navigateByLink(path, SCREENS.TRAFFIC_MAP, { type: MAP_TYPES.TRAFFIC })
  else if (/^\/weather\/radar$/i.test(path)) navigateByLink(path, ...getRadarRoute())
  else if (/^(\/news)?\/weather$/i.test(path)) navigate(SCREENS.MAIN, { screen: SCREENS.WEATHER })
  else if (/^(\/news)?\/sports$/i.test(path)) openSection('Sports', '/sports')
  else if (isTraffic || selectWebViewSections().includes(path)) {
    if (stationId) handleWebview(url, stationId)
  } else if (section) openSection(section.title, path)
  else if (experimentApplied) openSection(sections[0]?.title ?? '', '/')
  else return false
  return true
}

/** Handles the link that returns to the app after the reader has verified an e-mail address. */
export function handleSignUpUrl(url: string): boolean {
  if (!getUrlParams(url).includes(VERIFIED_MESSAGE)) return false
  openNews()
  showAlert('Success!', 'Your email has been verified.', [{ text: 'Start Reading' }])
  return true
}

/** Opens the news for a link to the home page, even if the link has a query or a fragment. */
export function handleBaseUrl(url: string): boolean {
  if (pathAndQuery(url).path !== '/') return false
  openNews()
  return true
}
