/*
 * Runs the hook against the real store, with focus mocked because there is no navigator around it.
 * The tests pass feeds and focus in, and then read the outcome from the store: which video plays,
 * what is queued, and whether the player has given up waiting.
 */
import { useIsFocused } from '@react-navigation/native'
import { act, renderHook, waitFor } from '@testing-library/react'
import type { PropsWithChildren } from 'react'
import { Provider } from 'react-redux'
import { store } from '@/data/store'
import {
  clearWatchNowPlaying,
  selectHasNothingToPlay,
  selectJumpToStream,
  selectNowPlaying,
  selectPlaylist,
  setJumpToStream,
  type WatchFeed,
  type WatchTeaser,
} from '@/data/watch'
import { serveOnly } from '@/platform/flags/fakeFlags'
import { useSectionPlayback } from './useSectionPlayback'

jest.mock('@/platform/flags', () => jest.requireActual('@/platform/flags/fakeFlags'))
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: jest.fn(),
}))
/**
 * Takes effect at the next render of a hook, so it has to be called before `open`.
 */
const setFocused = (isFocused: boolean) => jest.mocked(useIsFocused).mockReturnValue(isFocused)

/**
 * Each title doubles as the uuid, so that expectations can name videos directly. Without titles,
 * the result is a feed that has loaded completely but is empty.
 */
const feedOf = (...titles: string[]): WatchFeed => ({
  model: { featured: [], teasers: titles.map((title) => ({ title, uuid: title }) as WatchTeaser) },
  offset: titles.length,
  isEndReached: true,
})
const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>
/**
 * The asynchronous `act` lets effects and the actions they dispatch settle before the
 * expectations. Hooks opened earlier in a test stay mounted beside the new one.
 */
const open = (feed: WatchFeed, sectionName = 'Local') =>
  act(async () =>
    renderHook(useSectionPlayback, {
      wrapper,
      initialProps: { sectionName, feed, isEmpty: feed.offset === 0, hasFailed: false },
    }),
  )
const playing = () => selectNowPlaying(store.getState())?.uuid

// The store outlives each test, so a video left playing would keep the next test from filling the
// player.
beforeEach(() => {
  serveOnly()
  setFocused(true)
  store.dispatch(clearWatchNowPlaying())
})

test('the visible section plays its first video when nothing is playing', async () => {
  setFocused(false)
  await open(feedOf('a', 'b'))
  expect(playing()).toBeUndefined()
  setFocused(true)
  await open(feedOf('a', 'b'))
  expect(playing()).toBe('a')
  // Opening another section doesn't replace a video that is already playing.
  await open(feedOf('c'), 'Sports')
  expect(playing()).toBe('a')
})

test('a requested stream starts in the section that contains it', async () => {
  store.dispatch(setJumpToStream('Storm watch'))
  await open(feedOf('a', 'b'))
  // While a request is pending, a section without the requested video neither plays its first one
  // nor discards the request.
  expect([playing(), selectJumpToStream(store.getState())]).toEqual([undefined, 'Storm watch'])
  await open(feedOf('a', 'Storm watch', 'b'), 'Live')
  expect([playing(), selectJumpToStream(store.getState())]).toEqual(['Storm watch', null])
  // The queue continues after the requested video, so "a", which precedes it, is absent.
  expect(selectPlaylist(store.getState()).map(({ uuid }) => uuid)).toEqual(['b'])
})

test('an empty section continues with the following ones, but only once while they are empty, too', async () => {
  const requests: string[] = []
  // Answers each request with no videos and records only the part of the path that follows the
  // segment after "/watch/".
  global.fetch = (async (url: string) => {
    requests.push(new URL(url).pathname.replace(/^.*\/watch\/[^/]+/, ''))
    return new Response('{"teasers":[]}')
  }) as typeof fetch
  const { rerender } = await open(feedOf(), 'Nation & World')
  // Imitates a reload: the section stops being known as empty, and then is again. Without the
  // hook's `hasMovedOn`, the second change would start another search.
  for (const isEmpty of [false, true])
    await act(async () =>
      rerender({ sectionName: 'Nation & World', feed: feedOf(), isEmpty, hasFailed: false }),
    )
  await waitFor(() => expect(selectHasNothingToPlay(store.getState())).toBe(true))
  // A repeated search would need time to send its requests, so this waits before checking that
  // there are just two.
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)))
  expect(requests).toEqual(['/sports', '/news/entertainment'])
})

test('if a section fails to load, the idle player stops waiting until a video has loaded', async () => {
  const hasNothing = () => selectHasNothingToPlay(store.getState())
  const { rerender } = await open(feedOf(), 'Live')
  const section = { sectionName: 'Live', isEmpty: false }
  // The cast is needed because `open` types the feed as present, while the hook itself accepts
  // undefined.
  await act(async () => rerender({ ...section, feed: undefined as never, hasFailed: true }))
  expect(hasNothing()).toBe(true)
  await act(async () => rerender({ ...section, feed: feedOf('a'), hasFailed: false }))
  expect([playing(), hasNothing()]).toEqual(['a', false])
})
