/*
 * Checks the path from a request for teasers to the finished cards: the address asked for,
 * duplicates, card sizes, ids, decoded text and image names. `serve` replaces the global `fetch`,
 * so it has to run before `getTeasers`; the replacement answers with the given body and notes the
 * address in `asked`. A first page is served as a list of groups, a later page as an object whose
 * `data` holds the teasers.
 */
import { SOURCE } from '../debug'
import { getTeasers, isLargeTeaser, type RemoteTeaser, type TeasersRequest } from '.'

const request = {
  section: '/local',
  path: '/news/local',
  source: SOURCE.NETWORK,
  baseUrl: 'https://content.test',
  siteSlug: 'kpal',
  associatedDomain: 'site.test',
  size: 8,
}
const top = { ...request, section: '/', path: '/' }
/**
 * The path mixes encoded characters, a bare `&` and `+`, and a query of its own. On a later page
 * `%23` and `%26` must stay as they are, the bare ones become `%26` and `%2B`, and `?from=app`
 * goes.
 */
const topic = { ...request, path: '/topic/c%23-%26-r&b+/?from=app' }

const story = (uuid: string, more: Partial<RemoteTeaser> = {}) =>
  ({ uuid, title: uuid, ...more }) as RemoteTeaser
/**
 * Ids equal positions, so an expected id such as '5' also tells the story's index within the page.
 */
const stories = (count: number) => Array.from({ length: count }, (_, at) => story(String(at)))

let asked: string
const serve = (body: unknown) => {
  global.fetch = (async (url: string) => {
    asked = url.replace('https://content.test/', '')
    return new Response(JSON.stringify(body))
  }) as typeof fetch
}

it.each([
  ['a first page', { ...request, isInit: true }, 'teaserdata/kpal/news/local'],
  ['Top Stories with a size', { ...top, isRefreshing: true }, 'teaserdata/kpal/?size=8'],
  [
    'a later page',
    { ...request, offset: 18 },
    'moreteaserdata/kpal?section=site.test/news/local&limit=10&offset=18',
  ],
  ['a topic', { ...topic, isInit: true }, 'teaserdata/kpal/topic/c%23-%26-r&b+/?from=app'],
  [
    'a later page of a topic, without the query of its path',
    topic,
    'moreteaserdata/kpal?section=site.test/topic/c%23-%26-r%26b%2B/&limit=10&offset=0',
  ],
])('requests %s', async (_, wanted: TeasersRequest, expected) => {
  // `{}` leaves `data` undefined, and a later page must turn that into an empty list instead of
  // failing.
  serve(wanted.isInit || wanted.isRefreshing ? [] : {})
  expect(await getTeasers(wanted)).toEqual([])
  expect(asked).toBe(expected)
})

it('starts each group of Top Stories with a large card, even if its first story is a duplicate', async () => {
  // 'b' leaves the second group as a duplicate before sizes are set. 'd' then follows 'c', whose
  // section title differs, and so becomes large.
  serve([
    { title: 'Top Stories', teasers: [story('a'), story('b'), story('c')] },
    { title: 'LOCAL NEWS', teasers: [story('b'), story('d'), story('e')] },
    { title: '', teasers: [story('f')] },
  ])
  const teasers = await getTeasers({ ...top, isRefreshing: true, titleFallback: 'More' })
  expect(teasers.map((teaser) => [teaser.uuid, teaser.sectionTitle, isLargeTeaser(teaser)])).toEqual([
    ['a', 'Top Stories', true],
    ['b', 'Top Stories', false],
    ['c', 'Top Stories', false],
    ['d', 'LOCAL NEWS', true],
    ['e', 'LOCAL NEWS', false],
    ['f', 'More', true],
  ])
})

it('makes every fifth card large in other sections', async () => {
  // The interval counts from the start of the page, not of the feed: counted from offset 18, the
  // first large card would be '2', the story at 20.
  serve({ data: stories(18) })
  const teasers = await getTeasers({ ...request, offset: 18 })
  expect(teasers.filter(isLargeTeaser).map(({ uuid }) => uuid)).toEqual(['0', '5', '10', '15'])
})

it.each([
  ['first', { ...request, isRefreshing: true }],
  ['later', request],
])('gives teasers of a %s page an id when they have none', async (_, wanted: TeasersRequest) => {
  // The first two share a `url`, which shows that `storyUuid` is preferred to it. Null, empty,
  // blank and absent ids count as none.
  const teasers = [
    { uuid: null, storyUuid: 'one', url: '/news/seal' },
    { uuid: '', storyUuid: 'two', url: '/news/seal' },
    { storyUuid: ' ', url: 'https://other.test/' },
    { url: '/contests' },
  ]
  serve(wanted.isRefreshing ? [{ teasers }] : { data: teasers })
  const ids = (await getTeasers(wanted)).map(({ uuid }) => uuid)
  expect(ids).toEqual(['one', 'two', 'https://other.test/', '/contests'])
})

it('extracts file names from image paths and decodes HTML entities', async () => {
  const large1x1Url = '/resources/images/1x1/720/800/center/90/seal.jpg'
  serve({ data: [story('Fish &amp; chips', { large1x1Url, summary: '&eacute;' }), story('plain')] })
  expect(await getTeasers(request)).toMatchObject([
    { title: 'Fish & chips', summary: 'é', image: 'seal.jpg', largeTeaserImage: '', useNewRendering: true },
    { title: 'plain', summary: '', image: '', largeTeaserImage: '' },
  ])
})

it('reads a page of the built-in stories without a request', async () => {
  global.fetch = () => Promise.reject(new Error('No request expected'))
  // The slice runs from 10 up to 28, so the built-in list must hold at least 28 stories.
  const [first, ...others] = await getTeasers({ ...request, source: SOURCE.MOCK, offset: 10, limit: 18 })
  expect([first!.uuid, others.length]).toEqual(['mock-teaser-10', 17])
})
