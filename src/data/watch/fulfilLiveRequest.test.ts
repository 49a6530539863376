import { serveOnly } from '@/platform/flags/fakeFlags'
import { simulator } from '@/platform/simulator.web'
import { store } from '../store'
import { selectIsRequiredAutostart, setIsRequiredAutostart } from '../video'
import { fulfilLiveRequest } from './fulfilLiveRequest'
import type { WatchTeaser } from './types'
import { requestLive, selectLiveRequest, selectNowPlaying, setNowPlaying } from './watchSlice'

jest.mock('@/platform/flags', () => jest.requireActual('@/platform/flags/fakeFlags'))

const video = (uuid: string) => ({ uuid }) as WatchTeaser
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

test('a request from a link waits until the app is active', () => {
  store.dispatch(setNowPlaying(video('recording')))
  simulator.send('appState', 'background')
  store.dispatch(requestLive('start'))
  loadLiveVideos('news')
  expect(getOutcome()).toBe('recording waits')
  simulator.send('appState', 'active')
  loadLiveVideos('news')
  expect(getOutcome()).toBe('news starts')
})
