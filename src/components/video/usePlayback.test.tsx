/*
 * Runs `usePlayback` with a fake player and the app's store, and checks when a changed video is
 * loaded and played. Each test makes a first video ready, brings it into a state such as paused or
 * ended through the player's events, and renders again with new props. The recorded calls are
 * cleared on the way, so that the counts of `load` and `play` cover only the step under test.
 */
import { act, renderHook } from '@testing-library/react'
import type { PropsWithChildren } from 'react'
import { Provider } from 'react-redux'
import { store } from '@/data/store'
import { serveOnly } from '@/platform/flags/fakeFlags'
import type { Player } from '@/platform/player'
import { usePlayback } from './usePlayback'

/**
 * One object serves all the tests, so each test clears the recorded calls before it counts.
 * `jest.clearAllMocks` keeps the implementations, such as the default answer of `isLive`.
 */
const mockPlayer = {
  id: 'player',
  load: jest.fn(),
  play: jest.fn(),
  pause: jest.fn(),
  seek: jest.fn(),
  unload: jest.fn(),
  destroy: jest.fn(),
  setSubtitle: jest.fn(),
  isLive: jest.fn<Promise<boolean>, []>(async () => false),
  getDuration: async () => 60,
  getSubtitles: async () => [],
} satisfies Partial<Player>
// Jest moves this call above the imports. That works because the variable's name starts with
// `mock`, and because it is read only when `createPlayer` runs, after it has been set.
jest.mock('@/platform/player', () => ({ createPlayer: () => mockPlayer }))
jest.mock('@/platform/flags', () => jest.requireActual('@/platform/flags/fakeFlags'))

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>

type Events = ReturnType<typeof usePlayback>['events']
/**
 * The play event must come first, because `VideoPlayback` ignores time updates while nothing
 * plays. The update to 5 seconds then marks the video itself as started, not only its ad.
 */
const watch = ({ onPlay, onTimeChanged }: Events) => {
  onPlay!({ time: 0, isReplay: false })
  onTimeChanged!({ currentTime: 5 })
}
const pause = (events: Events) => {
  watch(events)
  events.onPaused!({ time: 5 })
}
const end = (events: Events) => {
  watch(events)
  events.onPlaybackFinished!()
}
/**
 * The error must follow playback. For a loaded video that isn't playing, `handleError` would not
 * count it as a failure.
 */
const fail = (events: Events) => {
  watch(events)
  events.onError!({ message: 'Not found' })
}

test.each([
  ['keeps playing', watch, 0],
  ['stays paused', pause, 0],
  ['stays at its end', end, 0],
  ['starts again after a failure', fail, 1],
])('a video that gets a new URL %s', async (_, reach, times) => {
  serveOnly()
  const video = { videoUuid: 'derby', videoTitle: '', screenName: 'Watch', autostart: true }
  const { result, rerender } = renderHook(usePlayback, {
    wrapper,
    initialProps: { ...video, videoUri: 'https://video.test/clip.mp4' },
  })
  await act(async () => result.current.events.onReady!())
  act(() => reach(result.current.events))
  jest.clearAllMocks()

  const videoUri = 'https://video.test/stream.m3u8'
  await act(async () => rerender({ ...video, videoUri }))
  // Answers each load with a ready event. Without a load there is none, so a video that is left
  // alone gets no stray event.
  await act(async () => mockPlayer.load.mock.calls.forEach(() => result.current.events.onReady!()))
  expect(mockPlayer.load.mock.calls).toEqual(Array(times).fill([expect.objectContaining({ url: videoUri })]))
  expect(mockPlayer.play).toHaveBeenCalledTimes(times)
})

test.each([
  ['goes on with it', watch, 1],
  ['stays paused, and then plays it', pause, 0],
  ['stays at its end, and then plays it', end, 0],
])('a broadcast that gets a new asset for its ads %s', async (_, reach, times) => {
  serveOnly({ ffEnableIMA: true })
  const broadcast = { videoUuid: 'news', videoTitle: 'Live Broadcast', screenName: 'Watch', autostart: true }
  const { result, rerender } = renderHook(usePlayback, {
    wrapper,
    initialProps: { ...broadcast, videoUri: 'https://video.test/noon.m3u8', assetId: 'noon' },
  })
  await act(async () => result.current.events.onReady!())
  act(() => reach(result.current.events))
  jest.clearAllMocks()

  const videoUri = 'https://video.test/evening.m3u8'
  await act(async () => rerender({ ...broadcast, videoUri, assetId: 'evening' }))
  await act(async () => mockPlayer.load.mock.calls.forEach(() => result.current.events.onReady!()))
  expect(mockPlayer.load).toHaveBeenCalledTimes(times)
  expect(mockPlayer.play).toHaveBeenCalledTimes(times)

  // A paused or ended broadcast has put off its new source. This play event makes `start` load it,
  // and the ready event then plays it. A broadcast that was playing has loaded it already, so
  // neither event adds a call. All rows thus end with one load and one play.
  await act(async () => result.current.events.onPlay!({ time: 5, isReplay: false }))
  await act(async () => result.current.events.onReady!())
  const liveAds = expect.objectContaining({ assetKey: 'evening' }) as object
  expect(mockPlayer.load.mock.calls).toEqual([[expect.objectContaining({ url: videoUri, liveAds })]])
  expect(mockPlayer.play).toHaveBeenCalledTimes(1)
})

test.each([
  ['follows a video that was playing', watch, 1],
  ['follows a video that has ended', end, 1],
  ['follows a video that has failed', fail, 1],
  ['waits while the player is paused', pause, 0],
])('the next video %s', async (_, reach, times) => {
  serveOnly()
  const video = (name: string) => ({
    videoUuid: name,
    videoUri: `https://video.test/${name}.m3u8`,
    videoTitle: '',
    screenName: 'Watch',
    autostart: true,
  })
  const { result, rerender } = renderHook(usePlayback, { wrapper, initialProps: video('derby') })
  await act(async () => result.current.events.onReady!())
  act(() => reach(result.current.events))
  jest.clearAllMocks()

  await act(async () => rerender(video('ferry')))
  // A video with another `videoUuid` is loaded even while the player is paused, so the ready event
  // fits each row. Only the pause keeps the video from playing.
  await act(async () => result.current.events.onReady!())
  expect(mockPlayer.play).toHaveBeenCalledTimes(times)
})

test.each([
  ['has ended', end, { time: 0, isReplay: true }],
  ['was paused for long in full screen', pause, { time: 5, isReplay: false }],
])(
  "the player's own button loads the new URL of a live stream that %s, and only once",
  async (_, reach, press) => {
    serveOnly()
    jest.useFakeTimers()
    // Set before the first ready event. Only one answer is true, and later calls get the default
    // false again.
    mockPlayer.isLive.mockResolvedValueOnce(true)
    const video = { videoUuid: 'news', videoTitle: '', screenName: 'Watch', autostart: true }
    const { result, rerender } = renderHook(usePlayback, {
      wrapper,
      initialProps: { ...video, videoUri: 'https://video.test/live.m3u8' },
    })
    await act(async () => result.current.events.onReady!())
    act(() => result.current.fullscreenHandler.enterFullscreen())
    act(() => reach(result.current.events))
    // Twelve times the 30 seconds after which a paused live stream is unloaded. In full screen
    // that timer only starts again, so the paused stream stays in the player, where its own button
    // can be pressed.
    act(() => jest.advanceTimersByTime(6 * 60_000))
    const videoUri = 'https://video.test/recording.mp4'
    await act(async () => rerender({ ...video, videoUri }))
    jest.clearAllMocks()

    // `start` calls `load`, which resets `mustReload`, so the second load further down in `start`
    // is skipped. Comparing the whole list of calls would reveal a double load.
    await act(async () => result.current.events.onPlay!(press))
    expect(mockPlayer.load.mock.calls).toEqual([
      [expect.objectContaining({ url: videoUri, type: 'progressive' })],
    ])
    jest.useRealTimers()
  },
)
