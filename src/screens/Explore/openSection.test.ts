/*
 * Checks where a press on an Explore entry leads. The tests run openSection with its real routing,
 * while opening URLs, reporting errors and navigating are replaced by mocks that record their
 * calls. One table covers sections inside the app, and the other tests cover links that leave the
 * app and web pages, including what happens when opening a URL fails.
 */
import { LINK_TYPE, type NavigationSection } from '@/data/explore'
import { ERRORS } from '@/lib/errors'
import * as navigation from '@/navigation/navigationRef'
import { reportError } from '@/platform/crashReporter'
import { openUrl } from '@/platform/openUrl'
import { openSection } from './openSection'

jest.mock('@/platform/openUrl', () => ({ openUrl: jest.fn() }))
// Only reportError is replaced. The other exports of the module stay real for code that imports
// them.
jest.mock('@/platform/crashReporter', () => ({
  ...jest.requireActual('@/platform/crashReporter'),
  reportError: jest.fn(),
}))

const settings = {
  feedlistSectionsConfig: [
    { path: '/news/local', title: 'Local' },
    { path: '/sports', title: 'Sports' },
  ],
  webViewSections: ['/money'],
  browserSections: ['/listings'],
  publisherBaseUrl: 'https://site.test',
  station: 'kpal',
  newsTabHasShorts: false,
}

/**
 * The double cast turns off the type check, so an entry can go without a URL.
 */
const entry = (url: string | undefined, linkType = LINK_TYPE.SECTION) =>
  ({ name: 'Entry', displayName: 'Entry', sections: [], url, linkType }) as unknown as NavigationSection

let navigate: jest.SpyInstance
// The reset also drops mocked results, so a rejection set by one test can't reach the next. By
// default openUrl succeeds and navigate does nothing.
beforeEach(() => {
  jest.mocked(openUrl).mockReset().mockResolvedValue()
  jest.mocked(reportError).mockReset()
  navigate = jest.spyOn(navigation, 'navigate').mockReset().mockImplementation()
})

const tab = (screen: string) => ['Main', { screen }]
const newsTab = (title: string) => ['Main', { screen: 'Newsfeed', params: { screen: title } }]
const page = (uri: string) => ['WebView', { uri, station: 'kpal' }]
const LIST = 'list'

// The third column is the route when the News tab shows shorts. If it is left out, the second must
// hold in both cases. For example, "/sports" opens the Sports tab, but with shorts it falls
// through to the list, while "/weather/radar/" gives the list because its last slash misses the
// exact pattern.
it.each<[url: string | undefined, route: unknown, routeWithShorts?: unknown]>([
  ['/WEATHER', tab('Weather')],
  ['/weather/radar', ['Weather Map', { type: 'Weather' }]],
  ['/weather/radar/', LIST],
  ['/news/traffic', ['Weather Map', { type: 'Traffic' }]],
  ['/livestream', tab('Watch')],
  ['/sports', newsTab('Sports'), LIST],
  ['/sports/hockey', LIST],
  ['/money', page('https://site.test/money')],
  ['/money/', LIST],
  ['/news/local', newsTab('Local'), LIST],
  ['/news/videos', LIST],
  [undefined, LIST],
])('opens the section %s in the app', async (url, expected, withShorts = expected) => {
  // LIST stands for a route that carries this very section, so it can only be filled in here.
  const section = entry(url)
  const list = ['ExploreFeedList', { sectionInfo: section }]
  await openSection(section, settings)
  await openSection(section, { ...settings, newsTabHasShorts: true })
  expect(navigate.mock.calls).toEqual([expected, withShorts].map((route) => (route === LIST ? list : route)))
})

it.each([LINK_TYPE.EXTERNAL, LINK_TYPE.DEEP_LINK])(
  'opens a link outside of the app: %s',
  async (linkType) => {
    await openSection(entry('https://other.test/', linkType), settings)
    // Without a URL nothing opens, so the list of calls below still has one item.
    await openSection(entry(undefined, linkType), settings)
    expect(jest.mocked(openUrl).mock.calls).toEqual([['https://other.test/']])

    jest.mocked(openUrl).mockRejectedValue(new Error('No app for it'))
    await openSection(entry('/news', linkType), settings)
    expect(reportError).toHaveBeenCalledWith(new Error('No app for it'), ERRORS.OPEN_URL)
    expect(navigate).not.toHaveBeenCalled()
  },
)

it('opens a web page in the app, unless it is set to open in the browser and the browser can open it', async () => {
  // The query must not keep this address from matching "/listings" in browserSections.
  const listings = 'https://site.test/listings?day=1'
  await openSection(entry('https://site.test/team', LINK_TYPE.WEBVIEW), settings)
  await openSection(entry(listings, LINK_TYPE.WEBVIEW), settings)
  expect(navigate.mock.calls).toEqual([page('https://site.test/team')])
  expect(openUrl).toHaveBeenCalledWith(listings)

  // If the browser fails, the page falls back to the in-app web view, and the error is still
  // reported.
  jest.mocked(openUrl).mockRejectedValue(new Error('No browser'))
  await openSection(entry(listings, LINK_TYPE.WEBVIEW), settings)
  expect(navigate).toHaveBeenLastCalledWith(...page(listings))
  expect(reportError).toHaveBeenCalledTimes(1)
})
