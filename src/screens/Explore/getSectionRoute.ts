import type { NavigationSection } from '@/data/explore'
import { getRadarRoute, hasTrafficMap } from '@/data/weather'
import { SCREENS, type Destination } from '@/navigation'

export type SectionRouteSettings = {
  /** Sections that the reader can select in the News tab. */
  feedlistSectionsConfig: readonly { path: string; title: string }[]
  /** Paths of pages that have no list of stories and open as web pages. */
  webViewSections: readonly string[]
  publisherBaseUrl: string
  station: string
  /** Whether the News tab shows story shorts. If so, it has no section tabs. */
  newsTabHasShorts: boolean
}

const newsTab = (title: string): Destination => [
  SCREENS.MAIN,
  { screen: SCREENS.NEWS_FEED, params: { screen: title } },
]

export function getSectionRoute(section: NavigationSection, settings: SectionRouteSettings): Destination {
  const { feedlistSectionsConfig, webViewSections, publisherBaseUrl, station, newsTabHasShorts } = settings
  const url = section.url ?? ''
  const isTraffic = /^(\/news|\/weather)?\/traffic$/i.test(url)

  if (/^\/weather$/i.test(url)) return [SCREENS.MAIN, { screen: SCREENS.WEATHER }]
  if (/^\/weather\/radar$/i.test(url)) return getRadarRoute()
  if (isTraffic && hasTrafficMap()) return [SCREENS.WEATHER_MAP, { type: 'Traffic' }]
  if (/^\/(watch|live)/i.test(url)) return [SCREENS.MAIN, { screen: SCREENS.WATCH }]
  if (/^\/sports$/i.test(url) && !newsTabHasShorts) return newsTab('Sports')
  if (isTraffic || (url && webViewSections.includes(url)))
    return [SCREENS.WEB_VIEW, { uri: publisherBaseUrl + url, station }]

  const topTab = /^\/news/i.test(url) && feedlistSectionsConfig.find(({ path }) => path === url)
  if (topTab && !newsTabHasShorts) return newsTab(topTab.title)
  return [SCREENS.EXPLORE_FEED_LIST, { sectionInfo: section }]
}
