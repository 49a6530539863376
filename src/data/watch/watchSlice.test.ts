/*
 * Runs the playback thunks against the app's real store, with fake flags and a fake `fetch` that
 * answers from `sections`. Most tests first choose a video to set up the current video and queue,
 * then advance or change the section's list, and read the outcome through selectors. The store is
 * shared by all tests, so playback is cleared before each one, but the video counter keeps
 * growing. Dispatches are awaited before the state is read, except where a race is the subject of
 * the test.
 */
import { serveOnly } from '@/platform/flags/fakeFlags'
import { selectIsRequiredAutostart, selectNeedRenderReplayButton } from '../video'
import { store } from '../store'
import {
  advanceToFollowingWatchSections,
  clearWatchNowPlaying,
  playNext,
  playSelectedVideo,
  reconcileWatchPlaybackWithSectionFeed,
  selectNowPlaying,
  selectPlaylist,
  selectPos,
  selectWatchIsLive,
  setIsLive,
  type WatchResponse,
  type WatchTeaser,
} from '.'

// Jest hoists this call above the imports, so the store already loads with the fake flags.
jest.mock('@/platform/flags', () => jest.requireActual('@/platform/flags/fakeFlags'))

/**
 * The cast allows a teaser with just these fields. `sectionName` matters: `choose` passes no queue
 * section, so the queue belongs to "Local".
 */
const video = (uuid: string) => ({ uuid, title: uuid, sectionName: 'Local' }) as WatchTeaser
const list = (...uuids: string[]) => ({ featured: [], teasers: uuids.map(video) })

const playing = () => selectNowPlaying(store.getState())?.uuid
const queue = () => selectPlaylist(store.getState()).map(({ uuid }) => uuid)
const choose = (uuid: string, ...section: string[]) =>
  store.dispatch(playSelectedVideo({ teaser: video(uuid), sectionWatchModel: list(...section) }))

/** Ids of the videos in the mocked responses, by section path. */
let sections: Record<string, string[]> = {}
/**
 * Strips the version, "watch" and one more segment, so "/v2/watch/x/weather" is looked up as
 * "/weather". A section without an entry gets an empty list, which makes the search for a
 * following section move on.
 */
const ask = jest.fn(async (url: string) => {
  const path = new URL(url).pathname.replace(/^\/v2\/watch\/[^/]+/, '')
  const item = (uuid: string) => ({ uuid, title: uuid, videoType: 3, videoUrl: `https://video.test/${uuid}` })
  const page: WatchResponse = { featured: [], teasers: (sections[path] ?? []).map(item) }
  return new Response(JSON.stringify(page))
})

beforeEach(() => {
  serveOnly()
  sections = {}
  global.fetch = ask as unknown as typeof fetch
  store.dispatch(clearWatchNowPlaying())
})

// Only videos after the chosen one are queued. One that is not in the list has index -1, so the
// slice starts at 0 and the whole list follows.
test.each([
  ['a', ['b', 'c']],
  ['c', []],
  ['elsewhere', ['a', 'b', 'c']],
])('after the video %s, the queue is %p', async (uuid, following) => {
  await choose(uuid, 'a', 'b', 'c')
  expect([playing(), queue()]).toEqual([uuid, following])
})

test('plays the section to its end, then offers to replay the last video', async () => {
  await choose('a', 'a', 'b')
  // The counter is not reset between tests, so it is compared with this earlier value instead of a
  // fixed number.
  const pos = selectPos(store.getState())
  expect(selectIsRequiredAutostart(store.getState())).toBe(true)
  await store.dispatch(playNext())
  expect([playing(), queue(), selectPos(store.getState())]).toEqual(['b', [], pos + 1])
  expect(selectIsRequiredAutostart(store.getState())).toBe(false)
  expect(selectNeedRenderReplayButton(store.getState())).toBe(false)
  // The queue is now empty, so this call leaves "b" as the current video and only asks for the
  // replay button.
  await store.dispatch(playNext())
  expect(playing()).toBe('b')
  expect(selectNeedRenderReplayButton(store.getState())).toBe(true)
})

describe('a section whose list changes while one of its videos is playing', () => {
  const follow = (sectionName: string, uuids: string[], isPartial = false) =>
    store.dispatch(
      reconcileWatchPlaybackWithSectionFeed({
        sectionName,
        watchFeedModel: list(...uuids),
        screenWidth: 390,
        isPartial,
      }),
    )
  const change = (sectionName: string, ...uuids: string[]) => follow(sectionName, uuids)
  // Runs after the outer setup: "a" plays and "b" is queued for the section "Local".
  beforeEach(() => choose('a', 'a', 'b'))

  // The first row also shows that section names match regardless of case, and that "x", listed
  // before the current video, is not queued. When "a" is gone, the head of the old queue is
  // preferred if the list still has it; otherwise the list's first video plays.
  test.each([
    ['adds its new videos to the queue', 'local', ['x', 'a', 'b', 'c'], 'a', ['b', 'c']],
    ['keeps its queue when the list of another section changes', 'Sports', ['x'], 'a', ['b']],
    ['continues with the next video if the current one was removed', 'Local', ['x', 'b', 'c'], 'b', ['c']],
    ['continues with its first video if the whole queue was removed', 'Local', ['x', 'y'], 'x', ['y']],
  ])('%s', async (_, name, uuids, now, following) => {
    await change(name, ...uuids)
    expect([playing(), queue()]).toEqual([now, following])
  })

  test('replaces the queue, but only the URL and asset of the current video, which does not count as a new one', async () => {
    const pos = selectPos(store.getState())
    const address = { videoUrl: 'https://video.test/evening', assetId: 'evening' }
    // The new URL is what gets the queue replaced, since lists are compared by id and URL. A
    // changed `publishedDate` alone would leave the old queue in place.
    const next = { ...video('b'), ...address, publishedDate: 2 }
    const watchFeedModel = { featured: [], teasers: [{ ...next, uuid: 'a', title: 'Evening news' }, next] }
    await store.dispatch(
      reconcileWatchPlaybackWithSectionFeed({ sectionName: 'Local', watchFeedModel, screenWidth: 390 }),
    )
    const state = store.getState()
    expect([selectNowPlaying(state), ...selectPlaylist(state)]).toEqual([{ ...video('a'), ...address }, next])
    expect(selectPos(state)).toBe(pos)
  })

  test('keeps a video that may be in a missing part of the list', async () => {
    // With a complete list, the same change would switch to "x".
    await follow('Local', ['x', 'y'], true)
    expect([playing(), queue()]).toEqual(['a', ['b']])
  })

  // Choosing "a" had requested autostart, so the final check proves that the switch to "n" turned
  // it off again.
  test('continues with the next section when the list is empty, and leaves the start to the player', async () => {
    sections['/news/nation-world'] = ['n']
    await change('Local')
    expect(playing()).toBe('n')
    expect(selectIsRequiredAutostart(store.getState())).toBe(false)
  })
})

describe('the following section', () => {
  const advance = (fromSectionName: string) =>
    store.dispatch(advanceToFollowingWatchSections({ screenWidth: 390, fromSectionName }))

  test('is the next section that has videos', async () => {
    sections['/weather'] = ['w1', 'w2']
    // Live mode is switched on first to show that moving to a section other than the live one
    // switches it off.
    store.dispatch(setIsLive(true))
    await advance("what's new")
    expect([playing(), queue()]).toEqual(['w1', ['w2']])
    expect(selectWatchIsLive(store.getState())).toBe(false)
  })

  test('does not replace a video that the reader has chosen in the meantime', async () => {
    sections['/weather'] = ['w1']
    // Deliberately not awaited: the thunk remembers the video counter before its request, and the
    // choice below raises it. When the response arrives the counters differ, so the thunk gives up
    // without playing "w1".
    const advanced = advance("What's New")
    await choose('a', 'a', 'b')
    await advanced
    expect([playing(), queue()]).toEqual(['a', ['b']])
  })

  test('is missing after the last section, so the player stops', async () => {
    await choose('a', 'a', 'b')
    // No section follows this one, so nothing is requested and playback is cleared. The replay
    // flag must come from this step, because choosing a video had reset it.
    await advance('Entertainment')
    expect([playing(), queue()]).toEqual([undefined, []])
    expect(selectNeedRenderReplayButton(store.getState())).toBe(true)
  })
})
