/*
 * Renders the hook for one live video, rerenders it with a changed ID or URL, and compares the two
 * results by identity, because a new object is what makes the player reload.
 */
import { renderHook } from '@testing-library/react'
import type { PropsWithChildren } from 'react'
import { Provider } from 'react-redux'
import { store } from '@/data/store'
import { serveOnly } from '@/platform/flags/fakeFlags'
import { useVideoSource } from './useVideoSource'

jest.mock('@/platform/flags', () => jest.requireActual('@/platform/flags/fakeFlags'))

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>

// The last row differs from the first only in its ID, which alone is enough for a new source.
test.each([
  ['another token', 'live', 'https://video.test/live.m3u8?token=2', false],
  ['another path', 'live', 'https://video.test/moved/live.m3u8?token=1', true],
  ['another video at the same URL', 'replay', 'https://video.test/live.m3u8?token=2', true],
])('with %s (id %s, URL %s), the player reloads: %p', (_, videoUuid, videoUri, isNew) => {
  serveOnly()
  const { result, rerender } = renderHook(
    (video: { videoUuid: string; videoUri: string }) =>
      useVideoSource({ ...video, videoTitle: '', thumbUrl: '', screenName: 'Watch' }),
    { wrapper, initialProps: { videoUuid: 'live', videoUri: 'https://video.test/live.m3u8?token=1' } },
  )
  const first = result.current
  rerender({ videoUuid, videoUri })
  expect(result.current !== first).toBe(isNew)
  // With only another token, the source still has `token=1` although the prop already says
  // `token=2`.
  expect(result.current?.url).toBe(isNew ? videoUri : first?.url)
})
