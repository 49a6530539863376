/*
 * Runs the mock server against the app's real data layer and checks which requests it answers
 * itself. Before each test, `network` becomes the global fetch and the server starts on top of it,
 * so a call that reaches `network` is one the server did not answer. The first tests go through
 * the store's endpoints or `NetworkImpl` and expect no such call. The last ones call fetch
 * directly, to see a second server take over and to see other requests reach `network` with their
 * arguments intact.
 */
import { LINK_TYPE, navigationEndpoint, searchEndpoint } from '@/data/explore'
import { alertsEndpoint } from '@/data/alerts'
import { NetworkImpl } from '@/data/network'
import { store } from '@/data/store'
import { liveVideoStatusEndpoint } from '@/data/video'
import { demo } from '@stations/demo'
import { hosts } from '@stations/hosts'
import { createServer, emptyAlertsHandlers, server } from '.'

const { content } = hosts
const { id, siteSlug } = demo.config.propertyConfig
const network = jest.fn()

beforeEach(() => {
  // The fake must be in place before `listen`, which puts the server's own fetch over it; the
  // other way round, this assignment would remove the server. `mockReset` clears the calls of
  // earlier tests and also the implementation, which is why it is set again. Each call makes a new
  // Response, because a body can be read only once.
  globalThis.fetch = network.mockReset().mockImplementation(async () => new Response('{"from":"network"}'))
  server.listen()
})

it('fills the Explore menu', async () => {
  const { data = [] } = await store.dispatch(navigationEndpoint.endpoints.getNavigation.initiate())
  expect(data.map(({ sections }) => sections.length)).toEqual([25, 4, 5, 12, 4, 1, 8, 8, 1, 1, 2])
  const entries = data.flatMap(({ sections }) => sections)
  const count = (type: LINK_TYPE) => entries.filter(({ linkType }) => linkType === type).length
  // 65 + 3 + 3 = 71 is also the sum of the section counts above, so no entry has another link
  // type.
  expect([LINK_TYPE.SECTION, LINK_TYPE.WEBVIEW, LINK_TYPE.EXTERNAL].map(count)).toEqual([65, 3, 3])
  expect([data, entries].map((list) => list.filter(({ adUnit }) => adUnit).length)).toEqual([8, 57])
  expect(network).not.toHaveBeenCalled()
})

it('returns one urgent alert and three others, newest first', async () => {
  const { data } = await store.dispatch(alertsEndpoint.endpoints.getAlerts.initiate())
  expect(data!.urgent).toMatchObject([
    { alertType: 'breaking-news', deepLink: expect.stringMatching(/^https:/) },
  ])
  expect(data!.general).toHaveLength(3)
  expect(data!.general[0]!.alertSecondaryLinks).toMatchObject([{ url: 'www.example.com' }])
  expect(network).not.toHaveBeenCalled()
})

it('reports that the station is on air', async () => {
  const { data } = await store.dispatch(liveVideoStatusEndpoint.endpoints.getIsLive.initiate())
  expect(data).toBe(true)
  expect(network).not.toHaveBeenCalled()
})

// The special queries are case-sensitive: "NoResults" is an ordinary search. Ordinary searches get
// 18 stories although the test asks for 20 from offset 40. An undefined count stands for a failed
// request.
it.each([
  ['rain', 18],
  ['NoResults', 18],
  ['noResults', 0],
  ['error', undefined],
])('a search for "%s" finds %p stories', async (query, found) => {
  // The "error" query fails on purpose, so console.error is silenced.
  jest.spyOn(console, 'error').mockImplementation(() => {})
  const { data, isError } = await store.dispatch(
    searchEndpoint.endpoints.getSearch.initiate({ query, offset: 40, pageSize: 20 }),
  )
  expect(data?.length).toBe(found)
  expect(isError).toBe(found === undefined)
  expect(network).not.toHaveBeenCalled()
})

// The columns are section, slug, requested video types, expected types of the featured videos and
// number of teasers. Weather asks for types 3 and 2 but gets only the type 2 video as featured,
// and Live gets no teasers even though `featuredOnly` is false.
it.each([
  ['Live', '/', [1], [1], 0],
  ['Featured', '/', [2, 3], [2, 3], 18],
  ['Weather', '/weather', [3, 2], [2], 18],
  ['Local', '/news/local', [3], [3], 18],
])('the Watch section %s gets its videos', async (sectionName, sectionSlug, videoType, featured, teasers) => {
  const page = await new NetworkImpl().getWatchTeasers(
    `${content}/v2/watch`,
    {
      siteSlug,
      sectionSlug,
      pageSize: 18,
      offset: 0,
      featuredOnly: false,
      featuredType: 1,
      videoType,
      sectionName,
      sectionDisplayName: sectionName,
    },
    `${content}/resources/images`,
    390,
  )
  const labels = { 1: 'Live Event Broadcast', 2: 'Weather', 3: 'Latest News Broadcast' }
  expect(page.featured.map(({ analytics }) => analytics.label)).toEqual(
    featured.map((type) => labels[type as 1 | 2 | 3]),
  )
  expect(page.teasers).toHaveLength(teasers)
  // `teasers && 11` gives 0 for Live, which has no teasers, and 11 for the sections with 18.
  expect(page.teasers.filter(({ status }) => status === 'UPDATED')).toHaveLength(teasers && 11)
  for (const { videoUrl, thumbUrl } of [...page.featured, ...page.teasers]) {
    expect(videoUrl).toMatch(/^https:.*\.m3u8$/)
    expect(thumbUrl).toMatch(/^https:.*\.jpg$/)
  }
  expect(network).not.toHaveBeenCalled()
})

it('handles requests to the test environment, and can respond without alerts', async () => {
  const ask = async () => (await fetch(`${hosts.contentQa}/alert/${siteSlug}`)).json()
  expect(await ask()).toMatchObject({ success: true, data: { length: 10 } })
  // The server from `beforeEach` is still listening; the one started last answers first.
  createServer(emptyAlertsHandlers).listen()
  expect(await ask()).toMatchObject({ success: true, data: { length: 0 } })
})

// Near misses of the mocked requests: another path or site, an id in lower case, a foreign host,
// or POST in place of GET. In one case the method is inside a Request object, so looking at the
// second argument of fetch is not enough.
it.each([
  [`${content}/teaserdata/${siteSlug}/?size=5`],
  [`${content}/story/some-story`],
  [`${content}/weather/zipcode/98199`],
  [`${content}/v2/watch/${siteSlug}/news/local/harbor`],
  [`${content}/v2/watch/${siteSlug}`],
  [`${content}/v2/navigation/other`],
  [`${content}/videostatus/${id.toLowerCase()}`],
  [`https://other.example/notifications/${siteSlug}`],
  [`${content}/notifications/${siteSlug}`, { method: 'POST', body: '{}' }],
  [new Request(`${content}/search/${siteSlug}?find=rain`, { method: 'POST', body: '{}' })],
  [`${hosts.flags}/sdk/evalx`, { method: 'POST', body: '{}' }],
])('passes %s on to the network unchanged', async (...request: [RequestInfo, RequestInit?]) => {
  const answer = await fetch(...request)
  expect(await answer.json()).toEqual({ from: 'network' })
  // Compares only as many arguments as the test passed, so an extra trailing one, such as an
  // undefined `init`, does not matter.
  expect(network.mock.lastCall.slice(0, request.length)).toEqual(request)
})

it('passes a request on to the content service if the mock data cannot be loaded', async () => {
  // `doMock` is not hoisted, unlike `jest.mock`, so the navigation test above still gets the real
  // mock data. The factory throws when the module is loaded. It stays registered, so a navigation
  // test placed after this one would fail.
  jest.doMock('./responses/MOCK_NAVIGATION_RESPONSE', () => {
    throw new Error('No connection')
  })
  const answer = await fetch(`${content}/v2/navigation/${siteSlug}`)
  expect(await answer.json()).toEqual({ from: 'network' })
})
