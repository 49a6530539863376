/*
 * Runs the hook against the real store and changes the ad tracking setting through the simulator.
 * The steps share one store and depend on their order, because each compares the URL with the
 * state left by the step before.
 */
import { act, renderHook, waitFor } from '@testing-library/react'
import type { PropsWithChildren } from 'react'
import { Provider } from 'react-redux'
import { store } from '@/data/store'
import { setNowPlaying, type WatchTeaser } from '@/data/watch'
import { simulator } from '@/platform/simulator.web'
import { useLoadNewVideoEffect } from './useLoadNewVideoEffect'

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>
const video = { uuid: 'derby', storyUrl: '', sectionName: 'Sports', analytics: { label: '' } } as WatchTeaser

test("a video's ad URL changes when ad tracking is limited, but not when the video is selected again", async () => {
  store.dispatch(setNowPlaying(video))
  const { result } = renderHook(useLoadNewVideoEffect, { wrapper })
  const getTag = () => result.current.nowPlayingWatch?.adTagUrl
  // The URL is undefined until the tracking setting has been fetched, so the first check has to
  // wait.
  await waitFor(() => expect(getTag()).toContain('&is_lat=0&'))
  await act(async () => simulator.send('adTrackingLimited', true))
  const tag = getTag()
  expect(tag).toContain('&is_lat=1&')
  // The same uuid is dispatched again, so the hook keeps the ad parameters it has stored.
  act(() => void store.dispatch(setNowPlaying(video)))
  expect(getTag()).toBe(tag)
})
