/*
 * Checks the page merging and the ad placement as plain functions, without rendering the hook.
 * Each letter of a string becomes a clip with that letter as its URL, so `shown` can give a whole
 * list as a short word.
 */
import { serveOnly } from '@/platform/flags/fakeFlags'
import type { VideoShortsPage } from '../socialApi'
import { clipsOf, hasMorePages, NO_PAGES, withFirstPage, withNextPage } from './clipPages'
import { injectAds, keyOf } from './FeedItem'

jest.mock('@/platform/flags', () => jest.requireActual('@/platform/flags/fakeFlags'))

const clips = (names: string) => [...names].map((url) => ({ url, title: url, created_time: '' }))
const page = (current_page: number, names: string, total_pages = 2): VideoShortsPage => ({
  data: clips(names),
  total_pages,
  current_page,
})
const shown = (known: typeof NO_PAGES) =>
  clipsOf(known)
    .map(({ url }) => url)
    .join('')

it('combines all pages without duplicate clips', () => {
  const first = withFirstPage(NO_PAGES, page(0, 'abc'))
  expect(hasMorePages(first)).toBe(true)
  // One page is loaded, so only page 1 fits next. Page 2 would leave a gap.
  expect(withNextPage(first, first, page(2, 'xyz'))).toBe(first)
  const second = withNextPage(first, first, page(1, 'cde'))
  const third = withNextPage(second, second, page(2, 'f'))
  expect(shown(third)).toBe('abcdef')
  expect(hasMorePages(third)).toBe(false)
  expect(hasMorePages(withFirstPage(NO_PAGES, page(0, 'abc', 0)))).toBe(false)
})

it('starts over when the first clip changes, and then ignores late pages', () => {
  const first = withFirstPage(NO_PAGES, page(0, 'abc'))
  const second = withNextPage(first, first, page(1, 'def'))
  // The first clip is still "a", so the second page stays although the first page has changed.
  expect(shown(withFirstPage(second, page(0, 'axc')))).toBe('axcdef')

  const renewed = withFirstPage(second, page(0, 'nab'))
  expect(shown(renewed)).toBe('nab')
  expect(withNextPage(renewed, first, page(1, 'def'))).toBe(renewed)

  // An empty first page keeps the known first URL "a". When "abc" returns, it therefore doesn't
  // count as a new list, and "def" is still there.
  const emptied = withFirstPage(second, page(0, ''))
  expect(shown(withFirstPage(emptied, page(0, 'abc')))).toBe('abcdef')
})

it('accepts a malformed response', () => {
  const broken = { data: [null, { title: 'no address' }, ...clips('a')], total_pages: 'two' }
  expect(shown(withFirstPage(NO_PAGES, broken as never))).toBe('a')
  expect(shown(withFirstPage(NO_PAGES, {} as never))).toBe('')
})

// The keys of `ads` are positions in the finished list, and the ids come from clip indexes. With
// start 3 and interval 4, slots come before clips 3, 7 and 11. Earlier slots shift them to
// positions 3, 8 and 13. With 12 clips and the default setting, a second slot would need clip 12,
// which doesn't exist, so none is added at the end.
it.each([
  [14, undefined, { 6: 'ad-5', 13: 'ad-11' }],
  [12, undefined, { 6: 'ad-5' }],
  [12, { adStartOffset: 3, adInterval: 4 }, { 3: 'ad-2', 8: 'ad-6', 13: 'ad-10' }],
  [9, { adStartOffset: 3, adInterval: 0 }, { 3: 'ad-2' }],
  [9, { adStartOffset: 0, adInterval: 0 }, {}],
])('%i clips with the setting %j get the ads %j', (count, videoShortsAdInterval, ads) => {
  serveOnly({ videoShortsAdInterval })
  const keys = injectAds(clips('abcdefghijklmnop'.slice(0, count))).map(keyOf)
  expect(Object.fromEntries(Object.entries(keys).filter(([, key]) => key.startsWith('ad-')))).toEqual(ads)
  expect(keys).toHaveLength(count + Object.keys(ads).length)
})
