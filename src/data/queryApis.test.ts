/*
 * Checks how the query APIs build requests and treat their outcomes, with the app's store and a
 * mocked `fetch`. An endpoint injected into `quillmarkApi` hands back the extra `meta` that the
 * base query adds, so the tests can compare it with the selectors. The tests share one store, so a
 * test that switches the base URL must switch it back, and a repeated question must bypass the
 * query cache.
 */
import {
  defaultRemoteConfig,
  selectAlertsDefaultImageUrl,
  selectBaseSiteUrl,
  selectStationLogoPlaceholderSmallUrl,
} from '@/config'
import { serveOnly } from '@/platform/flags/fakeFlags'
import { toggleBaseUrlOverride } from './config'
import { ALERTS_ENDPOINT, NAVIGATION_ENDPOINT, SEARCH_ENDPOINT, USER_AGENT } from './network'
import { quillmarkApi, type ResponseInformation } from './quillmarkApi'
import { retryEvents } from './connection/retryEvents'
import { socialApi } from './socialApi'
import { store } from './store'
import { selectAlertCarouselThemeConfig } from './theme'

jest.mock('@/platform/flags', () => jest.requireActual('@/platform/flags/fakeFlags'))

/** Endpoint that returns the response information, so that tests can check it. */
const probe = quillmarkApi.injectEndpoints({
  endpoints: (build) => ({
    probe: build.query<ResponseInformation, string>({
      query: (path) => path,
      // The metadata also holds the raw request and response. Taking them out leaves just what
      // `responseInformation` has added; the default `{}` covers a call without metadata.
      transformResponse: (_body, { request: _request, response: _response, ...information } = {}) =>
        information,
    }),
  }),
})

const fetchMock = jest.fn<Promise<Response>, [Request]>()
/**
 * `forceRefetch` makes a repeated path reach `fetchMock` again instead of the cache, and `unwrap`
 * turns a failed query into a rejection.
 */
const ask = (path: string) =>
  store.dispatch(probe.endpoints.probe.initiate(path, { forceRefetch: true, subscribe: false })).unwrap()

beforeEach(() => {
  serveOnly({ baseUrl: 'https://served.test' })
  // Creates a new Response for each call, because a body can be read only once.
  global.fetch = fetchMock.mockReset().mockImplementation(async () => new Response('{}')) as typeof fetch
})

test('each request uses the current base URL and the User-Agent', async () => {
  await ask(NAVIGATION_ENDPOINT)
  // This toggle must affect the very next request; the second one restores the base URL for later
  // tests.
  store.dispatch(toggleBaseUrlOverride())
  await ask(NAVIGATION_ENDPOINT)
  store.dispatch(toggleBaseUrlOverride())

  const requests = fetchMock.mock.calls.map(([request]) => request)
  expect(requests.map(({ url }) => url)).toEqual([
    `https://served.test${NAVIGATION_ENDPOINT}`,
    `${defaultRemoteConfig.baseUrl}${NAVIGATION_ENDPOINT}`,
  ])
  expect(requests[0]!.headers.get('User-Agent')).toBe(USER_AGENT)
})

test('the path determines the response information', async () => {
  serveOnly({ media2Url: 'https://served.test/images' })
  expect(await ask(NAVIGATION_ENDPOINT)).toEqual({})
  expect(await ask(ALERTS_ENDPOINT)).toEqual({
    alertCarouselTheme: selectAlertCarouselThemeConfig(store.getState()),
    stationUrl: selectBaseSiteUrl(),
    defaultImage: selectAlertsDefaultImageUrl(),
  })
  expect(await ask(`${SEARCH_ENDPOINT}?find=rain`)).toEqual({
    media2Url: 'https://served.test/images',
    stationLogoSmall: selectStationLogoPlaceholderSmallUrl(),
  })
})

test.each([
  ['the content service', () => probe.endpoints.probe.initiate('/never', { subscribe: false })],
  [
    'the social-video service',
    () => socialApi.endpoints.getVideoShorts.initiate({ callLetters: 'kpal', page: 9 }, { subscribe: false }),
  ],
])('a request without a response from %s times out, so that it can be repeated', async (_, request) => {
  jest.useFakeTimers()
  // This fetch never answers. It rejects only when its signal aborts, so the query must end the
  // wait itself.
  fetchMock.mockImplementation(
    ({ signal }) =>
      new Promise((_resolve, reject) => signal.addEventListener('abort', () => reject(signal.reason))),
  )
  const answer = store.dispatch(request() as ReturnType<typeof probe.endpoints.probe.initiate>)
  // Covers any time limit up to 15 seconds. The async variant also lets pending promises run
  // between the timers.
  await jest.advanceTimersByTimeAsync(15_000)
  expect(await answer).toMatchObject({ isError: true, error: { status: 'TIMEOUT_ERROR' } })
  jest.useRealTimers()
})

// What counts is a complete answer: a 502 page means connected, although the query fails. JSON
// that is cut off midway counts like no answer at all.
test.each([
  ['a response', async () => new Response('{}'), true],
  ['an error page', async () => new Response('<html>', { status: 502 }), true],
  ['an incomplete response', async () => new Response('{"id": 7, "na'), false],
  ['a request without a response', () => Promise.reject(new TypeError('Failed to fetch')), false],
])('updates the connection state after %s', async (_, outcome, isConnected) => {
  fetchMock.mockImplementation(outcome)
  await ask(NAVIGATION_ENDPOINT).catch(() => {})
  expect(retryEvents.isConnected()).toBe(isConnected)
})

test('requests video shorts with upper-case call letters', async () => {
  await store.dispatch(socialApi.endpoints.getVideoShorts.initiate({ callLetters: 'kpal', page: 2 }))
  expect(fetchMock.mock.lastCall![0].url).toMatch(/^https:\/\/[^/]+\/get-vertical-videos\/KPAL\?page=2$/)
})
