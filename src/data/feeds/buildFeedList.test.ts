/*
 * Checks where ads and special rows land between the stories, both in the list of `buildFeedList`
 * and in the lists of the story shorts injectors. In the tables, `stories` turns letters into
 * teasers, the tested function adds its items, and `drawAll` turns the result back into a string
 * to compare. `serveOnly` has to set the flags before a list is built, because the settings are
 * read during the build.
 */
import { serveOnly } from '@/platform/flags/fakeFlags'
import { buildFeedList } from './buildFeedList'
import type { FeedItem } from './FeedItem'
import {
  injectCustomTeaserShorts,
  injectFeedbackShort,
  injectGeneralAlertScrollerShorts,
  injectWeatherWidgetShorts,
} from './shortsInjections'
import { TeaserType, type Teaser } from './Teaser'

// Jest moves this call above the imports, so modules that import the flags get the same fake
// module that `serveOnly` belongs to.
jest.mock('@/platform/flags', () => jest.requireActual('@/platform/flags/fakeFlags'))

// These tests write lists as strings, such as "TT!0LL". Each capital letter is a story and stands for its group. Each
// number is an ad ("-" for an ad without a position, "n0" for a native ad), and each other symbol is a special row.
const groups: Record<string, string> = { T: 'Top Stories', L: 'Local News', W: 'WEATHER' }
const signs: Partial<Record<TeaserType, string>> = {
  [TeaserType.GeneralAlertScroller]: '!',
  [TeaserType.StoryShortsScroller]: '=',
  [TeaserType.Custom]: '*',
  [TeaserType.WeatherWidget]: '~',
  [TeaserType.ShortsFeedback]: '?',
}

/**
 * The cast hides that only three fields are set. Each id is the letter's position, so ids are
 * unique within a list.
 */
const stories = (letters: string) =>
  [...letters].map(
    (letter, at) =>
      ({ teaserType: TeaserType.Teaser, uuid: String(at), sectionTitle: groups[letter] }) as Teaser,
  )

function draw(item: FeedItem): string {
  if ('targetingInfo' in item)
    return (item.teaserType === TeaserType.NativeAd ? 'n' : '') + (item.targetingInfo.pos ?? '-')
  if (item.teaserType === TeaserType.Teaser)
    return Object.keys(groups).find((letter) => groups[letter] === item.sectionTitle)!
  return signs[item.teaserType]!
}
const drawAll = (items: FeedItem[]) => items.map(draw).join('')

const shorts = { ffEnableShortsToggle: true }
const custom = (sectionTitle: string, teaserIndex: number) => ({
  ffEnableCustomTeaser: true,
  customTeaserConfig: { sectionTitle, teaserIndex },
})
const ads = (adStartOffset: number, adInterval: number) => ({ teaserConfig: { adStartOffset, adInterval } })

// In the first case, the ad is at index 5 and the first L at index 6, so the alerts go in at 6 - 1
// = 5, in front of the ad. In the second case, no ad separates T from L: the first L is at index
// 2, and the alerts go in at 1, before the second T. Group titles match regardless of case, as
// "WEATHER" and "weather" show.
it.each([
  ['ads between the groups, and the alerts before the local news', 'TTTTTLLLLL', {}, 'TTTTT!0LLLLL1'],
  ['an ad only after enough stories', 'TTLLLWW', {}, 'T!TLLL0WW'],
  ['the alerts at the top if the list starts with local news', 'LLTT', {}, '!LLTT0'],
  ['no alerts without local news', 'TTTT', {}, 'TTTT0'],
  ['the shorts after the local news', 'TTTTTLLLLLW', shorts, 'TTTTT!0LLLLL=1W'],
  ['the custom teaser at the top by default', 'TTTT', custom('', -1), '*TTTT0'],
  ['the custom teaser at its position within its group', 'TTTTTWWWWW', custom('weather', 2), 'TTTTT0WW*WWW1'],
  ['no custom teaser if its group is missing', 'TTTT', custom('Weather', 2), 'TTTT0'],
  ['only the custom teaser while there are no stories', '', custom('', -1), '*'],
])('shows on Top Stories %s', (_, letters, flags, expected) => {
  serveOnly(flags)
  const sectionConfig = { section: '/', path: '/', title: 'Top Stories' }
  const list = buildFeedList({ sectionConfig, teasers: stories(letters), publisherProvidedID: 'id' })
  expect(drawAll(list)).toBe(expected)
})

// An interval counts the ad itself: 5 leaves four stories between two ads, and 6 leaves five
// stories between two native ads, whatever other ads stand between them.
it.each([
  ['at the default start and interval', {}, {}, 'LLLL0LLLL1LL'],
  ['only one if the interval is 0', ads(4, 0), {}, 'LLLL-LLLLLL'],
  ['a single ad at the end of a list that is too short', ads(12, 0), {}, 'LLLLLLLLLL-'],
  ['none if start and interval are 0', ads(0, 0), {}, 'LLLLLLLLLL'],
  [
    'none if the interval is 0 and the start is missing',
    { teaserConfig: { adInterval: 0 } },
    {},
    'LLLLLLLLLL',
  ],
  ['none if the interval is missing', { teaserConfig: { adStartOffset: 4 } }, {}, 'LLLLLLLLLL'],
  [
    'from the default start if only the interval is set',
    { teaserConfig: { adInterval: 5 } },
    {},
    'LLLL0LLLL1LL',
  ],
  ['native ads as well', {}, { nativeAdStartOffset: 1, nativeAdInterval: 6 }, 'Ln0LLL0LLn1LL1LL'],
  [
    'no native ads if their interval is 0',
    {},
    { nativeAdStartOffset: 1, nativeAdInterval: 0 },
    'LLLL0LLLL1LL',
  ],
])('places the ads of another section: %s', (_, flags, native, expected) => {
  // The shorts and the custom teaser are switched on to prove that their rows stay out of sections
  // other than Top Stories. `ffNativeUiAds` is on in each case, so the cases without native
  // options show that this flag alone adds no ad.
  serveOnly({ ...shorts, ...custom('', 1), ...flags })
  const sectionConfig = { section: '/local', path: '/news/local', title: 'Local' }
  const options = { sectionConfig, publisherProvidedID: 'id', ffNativeUiAds: true, ...native }
  expect(drawAll(buildFeedList({ ...options, teasers: stories('LLLLLLLLLL') }))).toBe(expected)
})

it('adds information about the page to the ads', () => {
  serveOnly()
  const sectionConfig = { section: '/local', path: '/news/local', title: 'Local' }
  const list = buildFeedList({ sectionConfig, teasers: stories('LLLL'), publisherProvidedID: 'id' })
  expect(list[4]).toEqual({
    teaserType: TeaserType.DfpAd,
    publisherProvidedID: 'id',
    sectionTitle: 'Local',
    targetingInfo: { path: '/news/local', page: 'section', bundle_id: expect.any(String), pos: '0' },
  })
})

const weather = (index: number) => (items: FeedItem[]) => {
  serveOnly({ weatherWidgetShortsIndex: index })
  return injectWeatherWidgetShorts(true, items)
}
const alerts = (items: FeedItem[]) => injectGeneralAlertScrollerShorts(items, true)
const feedback = (index: number) => (items: FeedItem[]) => {
  serveOnly({ feedbackShortIndex: index })
  return injectFeedbackShort(items, true)
}
const customShort = (items: FeedItem[]) => {
  const config = { sectionTitle: '', teaserIndex: -1 } as Parameters<typeof injectCustomTeaserShorts>[2]
  return injectCustomTeaserShorts(items, true, config)
}

// The alerts go directly before the first local story here and are left out if that story comes
// first, whereas `buildFeedList` puts them one place earlier or at the top.
it.each([
  ['the weather at its position', weather(1), 'TTT', 'T~TT'],
  ['the weather at the end of a list that is too short', weather(9), 'TTT', 'TTT~'],
  ['no weather if its position is -1', weather(-1), 'TTT', 'TTT'],
  ['the alerts before the local news', alerts, 'TTLL', 'TT!LL'],
  ['no alerts if the list starts with local news', alerts, 'LLTT', 'LLTT'],
  ['the feedback card at the end of a list that is too short', feedback(9), 'TTTTT', 'TTTTT?'],
  ['no feedback card if its position is -1', feedback(-1), 'TTT', 'TTT'],
  ['no feedback card if there are no stories', feedback(0), '', ''],
  ['the custom teaser even if there are no stories', customShort, '', '*'],
])('adds to the story shorts %s', (_, inject, letters, expected) => {
  // This call must come before `inject`, because `weather` and `feedback` set their own flag
  // inside it.
  serveOnly()
  expect(drawAll(inject(stories(letters)))).toBe(expected)
})
