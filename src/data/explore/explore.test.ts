/*
 * Tests the search and navigation endpoints through the app's real store, with only the network
 * and the crash reporter replaced. Each test first calls `serve` to set the next response, then
 * dispatches a request and checks the converted data or the error. The store and its cache are
 * shared by all tests, so the requests force a new fetch.
 */
import { ERRORS } from '@/lib/errors'
import { reportError } from '@/platform/crashReporter'
import { selectStationLogoPlaceholderSmallUrl } from '@/config'
import { CardSize } from '../feeds'
import { selectMedia2Url } from '../config'
import { store } from '../store'
import { navigationEndpoint, searchEndpoint, type SearchArguments } from '.'

// Everything but `reportError` stays real. The tests need to see which failures are reported.
jest.mock('@/platform/crashReporter', () => ({
  ...jest.requireActual('@/platform/crashReporter'),
  reportError: jest.fn(),
}))

let asked: string
const serve = (body: unknown, status = 200) => {
  // Reads `url` from its argument, so it relies on the caller passing a `Request`, not a string.
  // It creates a new `Response` for each call, because a body can be read only once.
  global.fetch = (async ({ url }: Request) => {
    asked = url
    return new Response(JSON.stringify(body), { status })
  }) as typeof fetch
}
beforeEach(() => jest.mocked(reportError).mockClear())

/**
 * Several tests search for `x` with different responses. Without `forceRefetch`, a later one could
 * get an earlier cached result.
 */
const search = (wanted: SearchArguments) =>
  store.dispatch(searchEndpoint.endpoints.getSearch.initiate(wanted, { forceRefetch: true }))

it('returns found stories as small cards with a small square image', async () => {
  const heroImageUrl = '/resources/images/16x9/1280/986/center/90/seal.jpg'
  const seal = { uuid: 's1', title: 'Seal &amp; pup', sectionName: 'Local', heroImageUrl }
  // Two of these four entries have a usable `uuid`. The one with a null `uuid` and the one with
  // just a `storyUuid` must not appear in the result.
  serve({ success: true, data: [seal, { uuid: null }, { storyUuid: 's1' }, { uuid: 's2', title: null }] })
  const { data } = await search({ query: 'seal & boat', pageSize: 20 })

  // The `&` in the query must arrive as `%26`, or it would end the `find` parameter. A space may
  // be sent as `+` or `%20`.
  expect(asked).toMatch(/\/search\/\w+\?find=seal(\+|%20)%26(\+|%20)boat&pagesize=20$/)
  // `toMatchObject` also compares the array's length, so this proves that exactly two stories
  // remain.
  expect(data).toMatchObject([
    { title: 'Seal & pup', sectionTitle: 'Local', cardSize: CardSize.SMALL },
    { title: '', image: selectStationLogoPlaceholderSmallUrl() },
  ])
  expect(data![0]!.image).toMatch(selectMedia2Url(store.getState()))
  // The 16x9 path served above must come back as a 1x1 one.
  expect(data![0]!.image).toMatch(/\/1x1\/.*\/90\/.*seal\.jpg$/)
})

// All three responses have status 200, so the failure has to be found in the body. An empty
// message is replaced by a general one.
it.each([
  [{ success: false, message: '', data: [] }, 'Search failed'],
  [{ success: false, message: 'Too many words', data: [] }, 'Too many words'],
  [{ success: true, data: [{ uuid: null }] }, 'No story of the answer has an id'],
])('rejects an unsuccessful response: %j', async (answer, expected) => {
  jest.spyOn(console, 'error').mockImplementation(() => {})
  serve(answer)
  expect((await search({ query: 'x' })).error).toMatchObject({ message: expected })
  expect(reportError).not.toHaveBeenCalled()
})

it('reports a search that fails with an error status', async () => {
  serve({ message: 'Down' }, 503)
  expect((await search({ query: 'x' })).error).toMatchObject({ status: 503 })
  // Unlike the unsuccessful responses above, an error status does reach the crash reporter.
  expect(reportError).toHaveBeenCalledWith(expect.objectContaining({ status: 503 }), ERRORS.SEARCH_FETCH)
})

it('uses the name of a section that has no display name', async () => {
  const contests = { name: 'Contests', url: '/contests', adUnit: 'contests' }
  // The inner section's display name is blank, not missing, and still gives way to `name`. The
  // outer one has neither, so it gets an empty string.
  serve({ sections: [{ displayName: null, sections: [{ ...contests, displayName: ' ' }] }] })
  const { data } = await store.dispatch(
    navigationEndpoint.endpoints.getNavigation.initiate(undefined, { forceRefetch: true }),
  )
  expect(data).toMatchObject([{ displayName: '', sections: [{ ...contests, displayName: 'Contests' }] }])
})

it('returns an empty tree for a navigation without sections', async () => {
  serve({})
  const { data } = await store.dispatch(
    navigationEndpoint.endpoints.getNavigation.initiate(undefined, { forceRefetch: true }),
  )
  // A missing list becomes an empty array, so callers can loop over it without a check.
  expect(data).toEqual([])
})
