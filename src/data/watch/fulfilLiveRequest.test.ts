/*
 * Runs `fulfilLiveRequest` against the app's store and checks which video ends up in the player
 * and whether it starts by itself. Each test puts a video into the player, records a request and
 * then reports loaded live videos. The tests share one store, so state that isn't reset carries
 * over into the next test.
 */
import { serveOnly } from '@/platform/flags/fakeFlags'
import { simulator } from '@/platform/simulator.web'
import { store } from '../store'
import { selectIsRequiredAutostart, setIsRequiredAutostart } from '../video'
import { fulfilLiveRequest } from './fulfilLiveRequest'
import type { WatchTeaser } from './types'
import {
  cancelLiveRequest,
  requestLive,
  selectLiveRequest,
  selectNowPlaying,
  selectPos,
  setIsVideoOld,
  setNowPlaying,
} from './watchSlice'

jest.mock('@/platform/flags', () => jest.requireActual('@/platform/flags/fakeFlags'))

/**
 * The section matters: an old video is replaced by the latest one only if its own section isn't
 * live.
 */
const video = (uuid: string) => ({ uuid, sectionName: 'Sports' }) as WatchTeaser
const loadLiveVideos = (...uuids: string[]) =>
  store.dispatch(fulfilLiveRequest({ featured: uuids.map(video), teasers: [] }))

/** Returns the video in the player, and whether it starts by itself. */
const getOutcome = () => {
  const state = store.getState()
  return `${selectNowPlaying(state)?.uuid} ${selectIsRequiredAutostart(state) ? 'starts' : 'waits'}`
}

beforeEach(() => {
  serveOnly()
  store.dispatch(setIsRequiredAutostart(false))
})

test.each([
  ['offer', 1, 'recording', ['news', 'storm'], 'news waits'],
  ['offer', 1, 'storm', ['news', 'storm'], 'storm waits'],
  ['offer', 1, 'recording', [], 'recording waits'],
  ['start', 1, 'recording', ['news', 'storm'], 'news starts'],
  ['start', 1, 'news', ['news', 'storm'], 'news starts'],
  ['start', 1, 'recording', [], 'recording waits'],
  ['start', 90, 'recording', ['news'], 'news waits'],
] as const)(
  'a request to %s the broadcast, %d seconds later: with the video %p in the player and %j on air, %s',
  (kind, seconds, current, live, outcome) => {
    // The clock must be faked before `requestLive`, so that the request's time and its age come
    // from the same clock. After 90 seconds, the request is past the 60-second limit: "news" still
    // enters the player, but waits.
    jest.useFakeTimers()
    store.dispatch(setNowPlaying(video(current)))
    store.dispatch(requestLive(kind))
    jest.advanceTimersByTime(seconds * 1000)
    loadLiveVideos(...live)
    expect(getOutcome()).toBe(outcome)
    expect(selectLiveRequest(store.getState())).toBeNull()
    jest.useRealTimers()
  },
)

test('if nothing is on air, the latest video replaces an old one, unless the reader continues that one', async () => {
  let hasNetwork = false
  let requests = 0
  const teasers = [
    { uuid: 'latest', videoType: 3, videoUrl: 'https://video.test/latest', createdDate: Date.now() },
  ]
  // The thrown error has no response, so it counts as `NETWORK` and the request stays for the next
  // call. Each call needs a new `Response`, because a body can be read only once.
  global.fetch = (async () => {
    requests += 1
    if (!hasNetwork) throw new TypeError('Failed to fetch')
    return new Response(JSON.stringify({ teasers }))
  }) as typeof fetch
  // `act` runs while the latest videos are still loading, because the dispatch returns at the
  // first `await`. The 100 ms let that load finish.
  async function findNothingOnAir(act = () => {}) {
    loadLiveVideos()
    act()
    await new Promise((resolve) => setTimeout(resolve, 100))
    return getOutcome()
  }
  const returnAfterHours = () => {
    store.dispatch(requestLive('start'))
    store.dispatch(setIsVideoOld(true))
  }
  store.dispatch(setNowPlaying(video('recording')))
  returnAfterHours()
  expect(await findNothingOnAir()).toBe('recording waits')
  hasNetwork = true
  expect(await findNothingOnAir(() => store.dispatch(cancelLiveRequest()))).toBe('recording waits')
  returnAfterHours()
  expect(await findNothingOnAir()).toBe('latest waits')

  const pos = selectPos(store.getState())
  returnAfterHours()
  requests = 0
  // While the latest videos load, the live videos load again.
  expect(await findNothingOnAir(() => loadLiveVideos())).toBe('latest waits')
  // One request for each section that "What's New" combines. A second load, started by the
  // repeated call, would double the number.
  expect(requests).toBe(6)
  // "latest" is already in the player, so the request ends without another `playSelectedVideo`.
  expect([selectPos(store.getState()), selectLiveRequest(store.getState())]).toEqual([pos, null])
})

test('a request from a link waits until the app is active', () => {
  store.dispatch(setNowPlaying(video('recording')))
  simulator.send('appState', 'background')
  store.dispatch(requestLive('start'))
  // In the background, `fulfilLiveRequest` returns before it cancels the request, so the load
  // after activation can still fulfil it.
  loadLiveVideos('news')
  expect(getOutcome()).toBe('recording waits')
  simulator.send('appState', 'active')
  loadLiveVideos('news')
  expect(getOutcome()).toBe('news starts')
})
