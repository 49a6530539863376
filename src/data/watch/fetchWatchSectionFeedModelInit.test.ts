/*
 * Loads whole sections through the real network class and store, with `fetch` answered from the
 * `sections` map. The tests check how "What's New" merges, orders and limits the videos of its
 * sections, which ad parameters the video URLs get, and how failures are logged or turned into
 * null.
 */
import { serveOnly } from '@/platform/flags/fakeFlags'
import { simulator } from '@/platform/simulator.web'
import { NetworkImpl } from '../network'
import { store } from '../store'
import { fetchWatchSectionFeedModelInit, type WatchResponseItem } from '.'

jest.mock('expo-crypto', () => ({ randomUUID: () => 'install' }))
jest.mock('@/platform/flags', () => jest.requireActual('@/platform/flags/fakeFlags'))

const HOUR = 3_600_000
const video = (uuid: string, hoursAgo: number, more: Partial<WatchResponseItem> = {}): WatchResponseItem => ({
  uuid,
  title: uuid,
  videoType: 3,
  videoUrl: `https://video.test/${uuid}`,
  updatedDate: Date.now() - hoursAgo * HOUR,
  ...more,
})

let sections: Record<string, WatchResponseItem[] | undefined>
const load = (name: string) =>
  fetchWatchSectionFeedModelInit(new NetworkImpl(), name, store.getState(), 'https://images.test', 390)

beforeEach(() => {
  serveOnly({ ffEnableAdParams: true })
  // The simulator collects logged errors across tests, so it must be emptied for the counts below
  // to be right.
  simulator.lists = {}
  global.fetch = jest.fn(async (url: string) => {
    // Removes the fixed part of the path and the site, which leaves the section's path as the key.
    // A path that isn't in the map gets status 500.
    const teasers = sections[new URL(url).pathname.replace(/^\/v2\/watch\/[^/]+/, '')]
    return new Response(JSON.stringify({ teasers }), { status: teasers ? 200 : 500 })
  }) as unknown as typeof fetch
})

test("What's New has a newscast, weather, then other videos from new to old, without failed sections", async () => {
  sections = {
    '/': [video('old', 96), video('both', 3), video('storm', 2)],
    '/weather': [video('storm', 2), video('sun', 1)],
    '/news/local': [
      video('both', 3),
      video('news', 5, { title: 'Latest News Broadcast' }),
      video('fire', 71),
    ],
    '/sports': [],
    '/news/entertainment': [],
  }
  const model = await load("What's New")
  expect(model?.featured).toEqual([])
  // "news" comes first because of its title, although four of the others are not all older.
  // "storm" follows from the weather section, and the rest goes by age: 1, 3 and 71 hours. "old",
  // at 96 hours, is left out, and "both" and "storm" appear once although two sections have them.
  expect(model?.teasers.map(({ uuid }) => uuid)).toEqual(['news', 'storm', 'sun', 'both', 'fire'])
  const queries = model?.teasers.map(({ videoUrl }) => [...new URL(videoUrl).searchParams.keys()])
  expect(queries?.slice(0, 2)).toEqual([[], ['ad.ppid']])
  expect(simulator.lists.errors).toContainEqual(expect.objectContaining({ category: 'Watch Fetch Error' }))
})

test("What's New reports each failed section once, even if all fail", async () => {
  sections = {}
  await load("What's New")
  const errors = (simulator.lists.errors ?? []) as { category: string }[]
  const failures = errors.filter(({ category }) => category === 'Watch Fetch Error')
  // Comparing with the number of requests keeps the test valid if the number of sections changes.
  expect(failures).toHaveLength(jest.mocked(fetch).mock.calls.length)
})

test('video URLs have ad parameters, except for videos with their own ads', async () => {
  // Only "match" has an `assetId`, and its URL stays without parameters.
  sections = { '/sports': [video('game', 1), video('match', 1, { assetId: 'asset' })] }
  const model = await load('Sports')
  expect(model?.teasers.map(({ videoUrl }) => [...new URL(videoUrl).searchParams.keys()])).toEqual([
    ['ad.ppid', 'ad.url', 'ad.description_url'],
    [],
  ])
})

test('returns null for a section that fails or does not exist', async () => {
  sections = {}
  expect(await load('Sports')).toBeNull()
  expect(await load('Nowhere')).toBeNull()
})
