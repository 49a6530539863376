/*
 * Tests the ad code from the position of ads among the shorts to the ad unit and the targeting
 * sent with a request. Flags are served anew before each test, but the Redux store is shared, so
 * navigation loaded by one test remains there for the next.
 */
import { act, renderHook } from '@testing-library/react'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { selectAppVersion, selectBundleId, selectPublisherBaseUrl } from '@/config'
import { serveOnly } from '@/platform/flags/fakeFlags'
import { navigationEndpoint } from '../explore'
import { store } from '../store'
import {
  AdSize,
  injectAdsShorts,
  selectAdUnitV2,
  selectNavigationSections,
  useImageAdsTargetingInfo,
  type TargetingInfo,
} from '.'

jest.mock('@/platform/flags', () => jest.requireActual('@/platform/flags/fakeFlags'))

beforeEach(() => serveOnly())

const teaserAd = { targetingInfo: { path: '/' } as TargetingInfo }

// In the expected strings, T is a story and a digit is the `pos` of an ad. With offset 3 and
// interval 4, the first ad follows story 3, and then three stories separate the ads, which puts
// them after stories 3, 6 and 9. An ad may also end the list, as with 9 stories. Interval 0 gives
// a single ad, and interval 1 gives none.
it.each([
  [{ adStartOffset: 3, adInterval: 4 }, 10, 'TTT0TTT1TTT2T'],
  [{ adStartOffset: 3, adInterval: 4 }, 9, 'TTT0TTT1TTT2'],
  [{ adStartOffset: 3, adInterval: 4 }, 2, 'TT'],
  [{ adStartOffset: 0, adInterval: 4 }, 5, 'TTTTT'],
  [{ adStartOffset: 3, adInterval: 1 }, 5, 'TTTTT'],
  [{ adStartOffset: 3, adInterval: 0 }, 9, 'TTT0TTTTTT'],
])('places ads between the story shorts with the setting %p', (shortsAdIntervalConfig, count, expected) => {
  const teasers = Array.from({ length: count }, () => 'T')
  const list = injectAdsShorts({ teasers, teaserAd, shortsAdIntervalConfig })
  expect(list.map((item) => (typeof item === 'string' ? item : item.targetingInfo.pos)).join('')).toBe(
    expected,
  )
  // The same ad object is used for each position, so the numbering must go into copies.
  expect(teaserAd).toEqual({ targetingInfo: { path: '/' } })
})

it('uses the ad unit of the section after the navigation has loaded', async () => {
  // Must be read before the navigation loads: the function keeps the sections it was created with,
  // and the check further down relies on that.
  const before = selectAdUnitV2(store.getState())
  expect(selectAdUnitV2(store.getState())).toBe(before)
  expect(selectNavigationSections(store.getState())).toBe(selectNavigationSections(store.getState()))

  // The ad unit differs from the URL on purpose, so that the result shows which of the two was
  // used.
  const local = { displayName: 'Local', url: '/news/local', adUnit: 'news/nearby' }
  const sections = [{ displayName: 'News', url: '/news', sections: [local] }]
  global.fetch = (async () => new Response(JSON.stringify({ sections }))) as typeof fetch
  await store.dispatch(navigationEndpoint.endpoints.getNavigation.initiate())

  expect(before('/news/local')).toMatch(/\/news\/local$/)
  expect(selectAdUnitV2(store.getState())('/news/local')).toMatch(/\/news\/nearby$/)
  expect(selectAdUnitV2(store.getState())('/news/local', '/1/test')).toBe('/1/test/news/nearby')
})

it('sends the page, the app and the running experiment to the ad server', async () => {
  serveOnly({ experimentConfig: { isExperimentRunning: true, name: 'cards' }, cards: 'B' })
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>
  const { result } = renderHook(() => useImageAdsTargetingInfo(), { wrapper })
  const build = (info: TargetingInfo | undefined, size: AdSize) =>
    result.current.getDisplayAdTargetingInfo(info, size)

  // Without targeting info, and before pending updates have run, only the app version is sent and
  // the content URL is the bare base URL.
  expect(build(undefined, AdSize.FLEX)).toEqual({
    customTargeting: { appVersionId: selectAppVersion() },
    publisherProvidedID: '',
    contentUrl: selectPublisherBaseUrl(),
  })
  // Lets pending promises and the state updates they cause finish before the targeting is read
  // again.
  await act(async () => {})
  // The passed `bundle_id` has to lose against the app's own.
  const { customTargeting, contentUrl } = build({ path: '/sports', bundle_id: 'other' }, AdSize.BANNER)
  expect(customTargeting).toMatchObject({
    path: '/sports',
    bundle_id: selectBundleId(),
    content_exp: 'cards',
  })
  expect(contentUrl).toBe(`${selectPublisherBaseUrl()}/sports`)

  // Unmounting at once leaves only the result of the first draw, which must already contain the
  // experiment.
  const next = renderHook(() => useImageAdsTargetingInfo(), { wrapper })
  next.unmount()
  const first = next.result.current.getDisplayAdTargetingInfo(undefined, AdSize.FLEX)
  expect(first.customTargeting).toMatchObject({ content_exp: 'cards' })
})
