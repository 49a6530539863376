import { serveOnly } from '@/platform/flags/fakeFlags'
import { simulator } from '@/platform/simulator.web'
import { store } from '../store'
import { selectIsRequiredAutostart, setIsRequiredAutostart } from '../video'
import { fulfilLiveRequest } from './fulfilLiveRequest'
import type { WatchTeaser } from './types'
import { selectLiveRequest, selectNowPlaying, setLiveRequest, setNowPlaying } from './watchSlice'

jest.mock('@/platform/flags', () => jest.requireActual('@/platform/flags/fakeFlags'))

const video = (uuid: string) => ({ uuid }) as WatchTeaser
const loadLiveVideos = (...uuids: string[]) =>
  store.dispatch(fulfilLiveRequest({ featured: uuids.map(video), teasers: [] }))

const getOutcome = () => {
  const state = store.getState()
  const start = selectIsRequiredAutostart(state) ? 'starts' : 'waits'
  return `${selectNowPlaying(state)?.uuid} ${start}, ${selectLiveRequest(state)}`
}

beforeEach(() => {
  serveOnly()
  store.dispatch(setIsRequiredAutostart(false))
})

test.each([
  ['offer', 'recording', ['news', 'storm'], 'news waits, null'],
  ['offer', 'storm', ['news', 'storm'], 'storm waits, null'],
  ['offer', 'recording', [], 'recording waits, null'],
  ['start', 'recording', ['news', 'storm'], 'news starts, null'],
  ['start', 'news', ['news', 'storm'], 'news starts, null'],
  ['start', 'recording', [], 'recording waits, null'],
  [null, 'recording', ['news'], 'recording waits, null'],
] as const)('with the request %p, the player with the video %p and the live videos %j: %s', (...row) => {
  const [request, current, live, outcome] = row
  store.dispatch(setNowPlaying(video(current)))
  store.dispatch(setLiveRequest(request))
  loadLiveVideos(...live)
  expect(getOutcome()).toBe(outcome)
})

test('a request from a link waits until the app is active', () => {
  store.dispatch(setNowPlaying(video('recording')))
  simulator.send('appState', 'background')
  store.dispatch(setLiveRequest('start'))
  loadLiveVideos('news')
  expect(getOutcome()).toBe('recording waits, start')
  simulator.send('appState', 'active')
  loadLiveVideos('news')
  expect(getOutcome()).toBe('news starts, null')
})
