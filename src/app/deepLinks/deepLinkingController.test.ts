/*
 * Tests which screen, web page or outside app a link opens. `answer` plays the content service,
 * and spies on the navigation functions write each destination to `opened` instead of navigating.
 * A test calls the controller with a link, waits for it and compares `opened`, `requests` or the
 * calls of `openUrl`. `beforeEach` empties these records, and tests that need other flags call
 * `serveOnly` again before they follow a link.
 */
import { selectExtra } from '@/config'
import { mockStory } from '@/mocks/story'
import * as navigation from '@/navigation/navigationRef'
import { serveOnly } from '@/platform/flags/fakeFlags'
import { openUrl } from '@/platform/openUrl'
import { deepLinkingController } from './deepLinkingController'

jest.mock('@/platform/flags', () => jest.requireActual('@/platform/flags/fakeFlags'))
jest.mock('@/platform/openUrl', () => ({ openUrl: jest.fn(async () => {}) }))

/**
 * Relative links are resolved against this address, so `site + path` and `path` should open the
 * same screen.
 */
const site = selectExtra().baseSiteUrl!
const requests: string[] = []
const opened: unknown[][] = []

const json = (body: unknown) => new Response(JSON.stringify(body))

/** Mocks the content service, which has one section without a title and one published story. */
function answer(url: string): Response {
  requests.push(url)
  if (url.includes('/teaserdata/') && url.includes('/life/home-and-garden')) {
    return json([{ title: '', teasers: [{ uuid: 't1', title: 'Roses', type: 'story' }] }])
  }
  if (url.endsWith('/story/bridge-opens')) {
    return json({ data: [{ ...mockStory, uuid: 's1', pageTitle: 'Bridge opens' }] })
  }
  // This story exists but isn't published, so the controller has to fall back to the web page.
  if (url.endsWith('/story/bridge-draft')) {
    return json({ data: [{ ...mockStory, status: 'draft' }] })
  }
  return new Response('', { status: 404 })
}

beforeEach(() => {
  serveOnly()
  // Empties the arrays in place, because `answer` and `record` keep using the same ones.
  requests.length = 0
  opened.length = 0
  jest.mocked(openUrl).mockClear()
  // `fetch` accepts a `Request` as well as a string or URL object, and `answer` needs plain text.
  global.fetch = async (input) => answer(input instanceof Request ? input.url : String(input))
  const record = (...destination: unknown[]) => void opened.push(destination)
  jest.spyOn(navigation, 'navigate').mockImplementation(record)
  jest.spyOn(navigation, 'push').mockImplementation(record)
  // The path is recorded last, so a map link gives its screen, its parameters and then the path,
  // such as "/weather/radar".
  jest.spyOn(navigation, 'navigateByLink').mockImplementation((path, ...route) => record(...route, path))
})

/**
 * Route that shows a page of the station's site in the web view. `search` looks for a screen of the app with the same
 * content, and `retrySearch` repeats this search.
 */
const sitePage = (path: string) => [
  'WebView',
  { uri: site + path, station: 'KPAL', search: expect.any(Promise), retrySearch: expect.any(Function) },
]
const newsTab = (title: string) => ['Main', { screen: 'Newsfeed', params: { screen: title } }]

const listOf = (url: string, name: string) => [
  'ExploreFeedList',
  { sectionInfo: { url, name, displayName: name } },
]

// The same links open section tabs in the table further down. Here the sections open as lists, and
// the query is dropped: "/news/local?utm=x" becomes "/news/local".
test.each([
  ['/news/sports/', listOf('/sports', 'Sports')],
  ['/news/local?utm=x', listOf('/news/local', 'Local')],
  ['/', ['Newsfeed', { screen: 'Shorts', pop: true }]],
  [
    '/?experimentName=cancelButtonColor&experimentGroup=group-c',
    ['Newsfeed', { screen: 'Shorts', pop: true }],
  ],
])('while story shorts replace the section tabs, %s opens %j', async (url, destination) => {
  serveOnly({ shortsToggleOverride: true, shortsToggleOverrideValue: true })
  await deepLinkingController(site + url)
  expect(opened).toEqual([destination])
})

test('a News tab with another name keeps its section tabs, even for readers of the story shorts', async () => {
  serveOnly({
    shortsToggleOverride: true,
    shortsToggleOverrideValue: true,
    bottomNavBar: [{ slug: 'newsfeed', path: '/', name: 'Home', screenID: 'Newsfeed' }],
  })
  await deepLinkingController('/news/local')
  expect(opened).toEqual([newsTab('Local')])
})

// The section "/life/home-and-garden" comes back without a title, so its name is made from the
// link: "home and garden". For "bridge-draft", neither a list nor a published story is found, so
// the site's page opens along with the search.
test.each([
  ['/watchlist', ['Main', { screen: 'Watch' }]],
  ['/LIVE', ['Main', { screen: 'Watch' }]],
  ['/live?source=widget&title=On+air', ['Main', { screen: 'Watch' }]],
  ['/weather/traffic', ['Traffic Map', { type: 'Traffic' }, '/weather/traffic']],
  ['/weather/radar', ['Weather Map', { type: 'Weather' }, '/weather/radar']],
  ['/news/WEATHER/', ['Main', { screen: 'Weather' }]],
  ['/sports/', newsTab('Sports')],
  ['/news/local?utm=x', newsTab('Local')],
  ['/your-voice', ['WebView', { uri: `${site}/your-voice`, station: 'KPAL' }]],
  ['', ['Newsfeed']],
  ['/?utm=x#top', ['Newsfeed']],
  ['/?experimentName=cancelButtonColor&experimentGroup=group-c', newsTab('Top Stories')],
  [
    '/life/home-and-garden',
    [
      'ExploreFeedList',
      {
        sectionInfo: {
          url: '/life/home-and-garden',
          name: 'home and garden',
          displayName: 'home and garden',
        },
      },
    ],
  ],
  [
    '/news/local/bridge-opens',
    ['Story', { uuid: 's1', storyPosition: 0, url: `${site}/news/local/bridge-opens` }],
  ],
  ['/news/local/bridge-draft', sitePage('/news/local/bridge-draft')],
])('%j opens its screen, as a relative and as an absolute URL', async (path, destination) => {
  await deepLinkingController(path)
  await deepLinkingController(site + path)
  expect(opened).toEqual([destination, destination])
})

// 443 is the default port of HTTPS, and host names ignore case. The controller rewrites both
// origins to the configured one, so the web view gets a URL that starts with `site`.
test.each(['HTTPS://WWW.EXAMPLE.COM', `${site}:443`])("%s counts as the station's site", async (origin) => {
  await deepLinkingController(`${origin}/`)
  await deepLinkingController(`${origin}/your-voice`)
  expect(opened).toEqual([['Newsfeed'], ['WebView', { uri: `${site}/your-voice`, station: 'KPAL' }]])
})

// The first two only look like the station's site: in the second, the text before "@" is user
// information, and the host is "other.example". The third differs in its scheme. The PDF and the
// spreadsheet are on the site, but documents open outside even so.
test.each([
  'https://www.example.com.other.example/',
  'https://www.example.com@other.example/',
  'http://www.example.com/news',
  'https://www.example.com/content/agenda.PDF?v=2',
  'https://www.example.com/content/budget.xlsx',
  'tel:5550100',
])('%p opens outside of the app', async (url) => {
  await deepLinkingController(url)
  expect(openUrl).toHaveBeenCalledWith(url)
  expect(opened).toEqual([])
})

// The scheme is checked before `handleExternalLink`, which would otherwise pass such a link to
// `openUrl`. The capitals in "DATA:" check that case doesn't matter.
test.each(['javascript:alert(1)', 'DATA:text/html,x', 'intent://x#Intent;end', 'file:///etc/hosts'])(
  '%p opens nothing',
  async (url) => {
    await deepLinkingController(url)
    expect(openUrl).not.toHaveBeenCalled()
    expect(opened).toEqual([])
  },
)

// `findContent` returns before it starts either request if a path segment is "..", plain or
// encoded, or if the path has an encoded slash.
test.each(['/news/../../admin', '/news/%2e%2E/admin', '/news%2fadmin'])(
  '%p sends no request to the content service',
  async (path) => {
    await deepLinkingController(site + path)
    expect(requests).toEqual([])
  },
)

test('a link opens its web page if its content is not found within a second', async () => {
  jest.useFakeTimers()
  // This request never settles, so only the timeout can end the wait.
  global.fetch = () => new Promise(() => {})
  void deepLinkingController('/news/local/bridge-opens')
  // The asynchronous variant also lets pending promise callbacks run, which the controller needs
  // to continue after its timeout.
  await jest.advanceTimersByTimeAsync(1000)
  expect(opened).toEqual([sitePage('/news/local/bridge-opens')])
  jest.useRealTimers()
})

test('a link whose content loads late does not cover the next link', async () => {
  // The first call runs up to its search before the second one starts. The second then raises the
  // link counter, so the first finds a newer number and opens nothing.
  const late = deepLinkingController('/news/local/bridge-opens')
  await deepLinkingController('/weather/radar')
  await late
  expect(opened).toEqual([['Weather Map', { type: 'Weather' }, '/weather/radar']])
})

test('without maps, the radar link opens the Weather tab, and the traffic link opens the website', async () => {
  const account = jest.replaceProperty(selectExtra(), 'wsiMemberId', undefined)
  await deepLinkingController('/weather/radar')
  // Restored before the next link, so that the second radar link lacks maps only because of the
  // flag.
  account.restore()
  serveOnly({ ffWeatherTrafficMap: false })
  await deepLinkingController('/weather/radar')
  await deepLinkingController('/news/traffic')
  const weather = ['Main', { screen: 'Weather' }, '/weather/radar']
  expect(opened).toEqual([weather, weather, ['WebView', { uri: `${site}/news/traffic`, station: 'KPAL' }]])
})

test('the call resolves even if a link fails to open', async () => {
  // `handleExternalLink` doesn't wait for `openUrl`. It catches the rejection and reports it, so
  // the controller still resolves.
  jest.mocked(openUrl).mockRejectedValueOnce(new Error('No app can open this URL'))
  await expect(deepLinkingController('weird:thing')).resolves.toBeUndefined()
})

test('the return URL of a sign-in opens nothing', async () => {
  // The slash at the end is removed before the path is compared with the return path.
  await deepLinkingController('/mobile-auth-return/')
  expect(opened).toEqual([])
})

test('only the exact link of the custom page opens this page', async () => {
  serveOnly({
    customTeaserConfig: { webUrl: 'https://vote.example/app', deepLinkPath: '/vote', allowedOrigins: [] },
  })
  await deepLinkingController('/vote')
  // The added query makes this a different link, so it falls through to the ordinary web page of
  // the site, which carries the search.
  await deepLinkingController('/vote?a=1')
  expect(opened).toEqual([
    ['WebView', { uri: 'https://vote.example/app', station: 'KPAL', allowedOrigins: [] }],
    sitePage('/vote?a=1'),
  ])
})
