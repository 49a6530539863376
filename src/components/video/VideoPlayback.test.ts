/*
 * Drives a `VideoPlayback` by hand. The fake player reports nothing by itself, so the tests act as
 * the reader (`start`, `leave`) and also as the player (`handleReady`, `handlePlay`, `handleEnd`),
 * then count the calls that reached the fake. A source is set before `handleReady` ends its
 * loading, and `handlePlay` tells that playback has begun. Rules about time run on jest's fake
 * clock, and logged viewings are read from the simulator's list.
 */
import type { Player } from '@/platform/player'
import { simulator } from '@/platform/simulator.web'
import { VideoPlayback } from './VideoPlayback'

const mockPlayer = {
  load: jest.fn(),
  unload: jest.fn(),
  play: jest.fn(),
  pause: jest.fn(),
  scheduleAd: jest.fn(),
  isLive: jest.fn<Promise<boolean>, []>(async () => false),
  getDuration: async () => 40,
  getSubtitles: async () => [],
  setSubtitle: jest.fn(),
} satisfies Partial<Player>
// Jest moves this call above the imports. `mockPlayer` is therefore read inside `createPlayer`,
// when it already has its value.
jest.mock('@/platform/player', () => ({ createPlayer: () => mockPlayer }))

const clip = (url: string) => ({ url, type: 'progressive' }) as const
const NO_SUBTITLES = { enabled: false, language: null, loaded: true }

/**
 * Leaves the stream playing after one `load` and no `play`, because `handlePlay` here stands for
 * the player's own start. Tests below count from there.
 */
async function playLiveStream() {
  mockPlayer.isLive.mockResolvedValue(true)
  const playback = new VideoPlayback('Watch', jest.fn())
  playback.setSource({ url: 'noon', type: 'hls' }, { url: 'noon', title: 'News at noon' })
  await playback.handleReady(NO_SUBTITLES)
  playback.handlePlay(0)
  return playback
}

// This clears recorded calls but not return values, so `isLive` stays true for later tests once a
// test has set it.
beforeEach(() => jest.clearAllMocks())
afterEach(() => jest.useRealTimers())

test('if a started video is replaced while it loads, the new video starts', async () => {
  const playback = new VideoPlayback('Weather', jest.fn())
  playback.setSource(clip('noon'), { url: 'noon', title: '' })
  playback.start()
  playback.setSource(clip('one'), { url: 'one', title: '' })
  await playback.handleReady(NO_SUBTITLES)
  expect(mockPlayer.play).toHaveBeenCalledTimes(1)

  playback.handlePlay(0)
  playback.setSource(clip('two'), { url: 'two', title: '' })
  await playback.handleReady(NO_SUBTITLES)
  // Still 1: the start was used up when "one" began to play, so "two" waits for the reader.
  expect(mockPlayer.play).toHaveBeenCalledTimes(1)
})

test('a failed video retries for a minute after its first failure, but not after the reader has left it', () => {
  jest.useFakeTimers()
  const playback = new VideoPlayback('Watch', jest.fn())
  playback.setSource(clip('derby'), { url: 'derby', title: '' })
  playback.start()
  const retryAfter = (seconds: number) => {
    playback.handleError()
    jest.advanceTimersByTime(seconds * 1000)
    // Loads from `setSource` or `start` must not count, only one made by `retry`.
    mockPlayer.load.mockClear()
    playback.retry()
    return mockPlayer.load.mock.calls.length
  }
  // The calls share one clock: the retries come 40, 55 and 70 seconds after the first failure, and
  // the last is past the minute.
  expect([retryAfter(40), retryAfter(15), retryAfter(15)]).toEqual([1, 1, 0])
  // A start by the reader opens a new minute.
  playback.start()
  expect(retryAfter(40)).toBe(1)
  playback.leave()
  expect(retryAfter(1)).toBe(0)
})

test('a video starts with the latest URL of its ad', async () => {
  const playback = new VideoPlayback('Weather', jest.fn())
  const becomeReady = () => playback.handleReady(NO_SUBTITLES)
  playback.setSource(clip('https://videos.example/clip.mp4'), { url: '', title: '' })
  playback.setAdTagUrl('first')
  await becomeReady()
  playback.setAdTagUrl('complete')
  playback.start()
  // The ad URL has changed since the source became ready, so `start` loads it again and playback
  // waits for the next `handleReady`.
  expect(mockPlayer.play).not.toHaveBeenCalled()
  await becomeReady()
  playback.handlePlay(0)
  playback.setAdTagUrl('too late')
  playback.start()
  expect(mockPlayer.scheduleAd.mock.calls).toEqual([['first'], ['complete']])
  expect(mockPlayer.load).toHaveBeenCalledTimes(2)
})

test.each<[string, (playback: VideoPlayback) => void]>([
  ["the poster's button", (playback) => playback.start()],
  ["the player's own button", (playback) => playback.handlePlay(0, true)],
])('%s replaces an ended live stream with the current one, which counts as a new view', async (_, press) => {
  mockPlayer.isLive.mockResolvedValue(true)
  simulator.lists.analytics = []
  const playback = new VideoPlayback('Watch', jest.fn())
  const playToEnd = async () => {
    await playback.handleReady(NO_SUBTITLES)
    playback.handlePlay(0)
    playback.handleEnd(true)
  }
  playback.setSource({ url: 'noon', type: 'hls' }, { url: 'noon', title: 'News at noon' })
  playback.start()
  await playToEnd()
  playback.setVideo({ url: 'six', title: 'News at six' })
  press(playback)
  await playToEnd()
  expect(mockPlayer.load).toHaveBeenCalledTimes(2)
  expect(mockPlayer.load).toHaveBeenLastCalledWith({ url: 'six', type: 'hls' })
  expect(mockPlayer.play).toHaveBeenCalledTimes(2)
  await new Promise((resolve) => setTimeout(resolve))
  // Any play of a live stream counts as a resume. The second event has 1 instead of 2 because its
  // counters began anew.
  expect(simulator.lists.analytics).toMatchObject([
    { params: { content_url: 'noon', content_name: 'News at noon', content_resumes: '1' } },
    { params: { content_url: 'six', content_name: 'News at six', content_resumes: '1' } },
  ])
})

test.each<[string, boolean, (playback: VideoPlayback) => void]>([
  ['a live stream in full screen', true, (playback) => playback.handlePlay(1)],
  ['an unloaded live stream', false, (playback) => playback.start()],
])('%s continues after a short pause, but starts over after a long one', async (_, isFullscreen, press) => {
  jest.useFakeTimers()
  simulator.lists.analytics = []
  mockPlayer.isLive.mockResolvedValue(true)
  const playback = new VideoPlayback('Watch', jest.fn())
  const play = async () => {
    // Only a playback that is loading gets a ready event; after 4 minutes in full screen nothing
    // loads.
    if (playback.getState().phase === 'starting') await playback.handleReady(NO_SUBTITLES)
    playback.handlePlay(1)
    // Leaving logs only a viewing with watched time, so the second from 1 to 2 is recorded.
    playback.analytics.trackPlaying(1)
    playback.handleTime(2)
  }
  playback.setAdTagUrl('ad')
  playback.setSource({ url: 'noon', type: 'hls' }, { url: 'noon', title: 'News at noon' })
  playback.start()
  await play()
  playback.setFullscreen(isFullscreen)
  playback.setVideo({ url: 'six', title: 'News at six' })
  // An unloaded stream also loads again after the short pause.
  for (const [minutes, loads, ads] of [
    [4, isFullscreen ? 1 : 2, 1],
    [6, isFullscreen ? 2 : 3, 2],
  ] as const) {
    // The limit lies between 4 and 6 minutes. The short pause adds no ad and stays in the viewing
    // of "noon", which hence ends with two pauses; the long one brings a new ad and "six".
    playback.handlePause(2)
    jest.advanceTimersByTime(minutes * 60_000)
    press(playback)
    await play()
    expect(mockPlayer.load).toHaveBeenCalledTimes(loads)
    expect(mockPlayer.play).toHaveBeenCalledTimes(loads)
    expect(mockPlayer.scheduleAd).toHaveBeenCalledTimes(ads)
  }
  expect(mockPlayer.load).toHaveBeenLastCalledWith({ url: 'six', type: 'hls' })
  expect(playback.getState()).toMatchObject({ phase: 'open', isFullscreen })
  playback.leave()
  // Under fake timers a plain `setTimeout` would not fire by itself; this also lets pending
  // promises finish.
  await jest.advanceTimersByTimeAsync(0)
  expect(simulator.lists.analytics).toMatchObject([
    { params: { content_url: 'noon', content_pauses: '2' } },
    { params: { content_url: 'six', content_pauses: '0' } },
  ])
})

test('a live stream that replaces a paused one starts without loading again', async () => {
  jest.useFakeTimers()
  const playback = await playLiveStream()
  playback.handlePause(1)
  jest.advanceTimersByTime(6 * 60_000)
  playback.setSource({ url: 'six', type: 'hls' }, { url: 'six', title: 'News at six' })
  await playback.handleReady(NO_SUBTITLES)
  // The 6 minutes belong to "noon", so "six" just plays.
  playback.start()
  expect(mockPlayer.load).toHaveBeenCalledTimes(2)
  expect(mockPlayer.play).toHaveBeenCalledTimes(1)
})

test('an ended live stream continues at the position that the reader has sought to, even after a look at another app', async () => {
  jest.useFakeTimers()
  const playback = await playLiveStream()
  // Outside full screen a paused live stream would be unloaded.
  playback.setFullscreen(true)
  playback.handleEnd(true)
  playback.reportAndPause()
  jest.advanceTimersByTime(6 * 60_000)
  playback.handlePlay(36)
  expect(mockPlayer.load).toHaveBeenCalledTimes(1)
  expect(playback.getState().phase).toBe('open')
})

test.each<[string, (playback: VideoPlayback) => void, number]>([
  ['is unloaded if it has not been started for 30 seconds', () => {}, 1],
  [
    "stays loaded if the player's own button started it while it was loading",
    (playback) => playback.handlePlay(0),
    0,
  ],
])('a live stream %s', async (_, press, times) => {
  // The clock must be fake before the playback sets its timer.
  jest.useFakeTimers()
  mockPlayer.isLive.mockResolvedValue(true)
  const playback = new VideoPlayback('Watch', jest.fn())
  playback.setSource({ url: 'six', type: 'hls' }, { url: 'six', title: 'News at six' })
  press(playback)
  await playback.handleReady(NO_SUBTITLES)
  jest.advanceTimersByTime(30_000)
  expect(mockPlayer.unload).toHaveBeenCalledTimes(times)
})
