/*
 * Runs the video slice, the live status query and the URL parameters against the app's real store,
 * with storage, network and flags under the test's control. Storage is emptied before each test,
 * but the store is a single object that keeps its state from one test to the next. The tests of
 * stored settings therefore change the state first and then show that loading brings it back.
 */
import { act, renderHook } from '@testing-library/react'
import type { PropsWithChildren } from 'react'
import { Provider } from 'react-redux'
import { LocalStorageWrapper } from '@/platform/keyValueStore'
import { serveOnly } from '@/platform/flags/fakeFlags'
import { simulator } from '@/platform/simulator.web'
import { store } from '../store'
import {
  appendVideoParams,
  getSubtitleStorage,
  LIVE_VIDEO_STATUS_POLL_INTERVAL_MS,
  selectStartOnboardingTimerWhenFocused,
  selectSubtitles,
  selectVideoShortsOnboardingSeenCount,
  setStartOnboardingTimerWhenFocused,
  setSubtitles,
  setSubtitlesStorage,
  setVideoShortsOnboardingSeenCountStorage,
  syncVideoShortsStorage,
  useGetIsLiveQuery,
} from '.'

jest.mock('@/platform/flags', () => jest.requireActual('@/platform/flags/fakeFlags'))

beforeEach(() => localStorage.clear())

test('stores and restores the subtitles, and keeps the current ones if none are stored', async () => {
  const subtitles = () => selectSubtitles(store.getState())
  // Nothing is stored yet, so the current subtitles stay and only `loaded` changes.
  await store.dispatch(getSubtitleStorage())
  expect(subtitles()).toEqual({ enabled: false, language: null, loaded: true })

  store.dispatch(setSubtitles({ enabled: true, language: 'es' }))
  await store.dispatch(setSubtitlesStorage())
  // Makes the state differ from the stored settings, so that the next load has something to
  // restore. The language is not in the payload and stays 'es'.
  store.dispatch(setSubtitles({ enabled: false, loaded: false }))
  expect(subtitles().language).toBe('es')
  await store.dispatch(getSubtitleStorage())
  expect(subtitles()).toEqual({ enabled: true, language: 'es', loaded: true })
})

test('the onboarding continues after a restart, and ignores progress that could not be stored', async () => {
  const onboarding = () => [
    selectVideoShortsOnboardingSeenCount(store.getState()),
    selectStartOnboardingTimerWhenFocused(store.getState()),
  ]
  await store.dispatch(setVideoShortsOnboardingSeenCountStorage(1))
  await store.dispatch(setStartOnboardingTimerWhenFocused(true))
  // Only the next write fails. The dispatch below still resolves, because an async thunk turns the
  // error into a rejected action, and the count stays at 1.
  jest.spyOn(LocalStorageWrapper, 'set').mockRejectedValueOnce(new Error('The storage is full'))
  await store.dispatch(setVideoShortsOnboardingSeenCountStorage(2))
  expect(onboarding()).toEqual([1, true])

  await store.dispatch(syncVideoShortsStorage())
  expect(onboarding()).toEqual([1, true])
  // With empty storage, the sync falls back to 0 and false instead of keeping the progress in the
  // state.
  localStorage.clear()
  await store.dispatch(syncVideoShortsStorage())
  expect(onboarding()).toEqual([0, false])
})

test('components share one poll of the live status, which pauses in the background', async () => {
  jest.useFakeTimers()
  let answer: unknown = { liveStatus: true }
  // Builds a new `Response` for each request, since a body can be read only once, and picks up the
  // current `answer`.
  const ask = jest.fn(async () => new Response(JSON.stringify(answer)))
  global.fetch = ask as typeof fetch
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>
  const options = { pollingInterval: LIVE_VIDEO_STATUS_POLL_INTERVAL_MS, skipPollingIfUnfocused: true }
  const open = () => renderHook(() => useGetIsLiveQuery(undefined, options), { wrapper })
  // The async variant also lets promises settle between timers, so responses arrive within the
  // simulated time.
  const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000))

  const { result } = open()
  // A second component with the same query uses the same cache entry, so the count of requests
  // below stays at one.
  open()
  await pass(1)
  expect(result.current.data).toBe(true)
  expect(ask).toHaveBeenCalledTimes(1)

  answer = { liveStatus: false }
  await pass(5)
  expect(result.current.data).toBe(false)
  // Has no `liveStatus`, so the request fails and `data` keeps the last good value, false. The
  // requests so far are the first one and two polls, five seconds apart.
  answer = { message: 'Try later' }
  await pass(5)
  expect(result.current.data).toBe(false)
  expect(ask).toHaveBeenCalledTimes(3)

  simulator.send('appState', 'background')
  // Twelve intervals pass without a request.
  await pass(60)
  expect(ask).toHaveBeenCalledTimes(3)
  answer = { liveStatus: true }
  simulator.send('appState', 'active')
  await pass(5)
  expect(result.current.data).toBe(true)
  jest.useRealTimers()
})

test.each([
  ['https://video.test/a.m3u8?x=1', {}, 'x=1'],
  ['https://video.test/a.m3u8?x=1', { ppid: 'p' }, 'x=1&ad.ppid=p'],
  [
    'https://video.test/a.m3u8',
    { ppid: 'p', screen: 'watch', videoType: 'Live Broadcast' },
    'ad.ppid=p&ad.cust_params=kw=watch&slug=kpal&vtype=Live-broadcast&h=640&w=480' +
      '&ad.url=https://kpal.com/watch&ad.description_url=https://kpal.com/watch',
  ],
])('%s with %j gets the parameters %s', async (url, params, query) => {
  serveOnly({ ffEnableAdParams: true })
  // One decoding is enough even for the nested `ad.cust_params`, because its inner values contain
  // no characters that need escaping.
  expect(decodeURIComponent(new URL(await appendVideoParams(url, params)).search)).toBe(`?${query}`)
  serveOnly()
  expect(await appendVideoParams(url, params)).toBe(url)
})

// `new URL` would throw for this address, so the function has to return before it gets there.
test('returns a video URL without a scheme unchanged', async () => {
  serveOnly({ ffEnableAdParams: true })
  expect(await appendVideoParams('video.test/a.m3u8', { ppid: 'p' })).toBe('video.test/a.m3u8')
})
