/*
 * Takes `useKeepScrollPosition` through a turn to landscape and back, using the real store. One
 * hook instance serves the whole test, so each step builds on the state that the previous one
 * left.
 */
import { act, renderHook } from '@testing-library/react'
import type { PropsWithChildren } from 'react'
import { Provider } from 'react-redux'
import { store } from '@/data/store'
import { setFullscreenMode } from '@/data/video'
import { useKeepScrollPosition } from './useKeepScrollPosition'

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>

test('behind a fullscreen video, the content keeps its height until its width is restored or it is scrolled', () => {
  const { result } = renderHook(useKeepScrollPosition, { wrapper })
  const layOut = (width: number, height: number) => act(() => result.current.handleSizeChange(width, height))
  const fill = (isFull: boolean) => act(() => void store.dispatch(setFullscreenMode(isFull)))
  const height = () => result.current.contentStyle?.minHeight

  layOut(390, 5000)
  fill(true)
  layOut(844, 5000)
  expect(height()).toBe(5000)
  // The video is closed, but the last width is still 844 instead of 390, so the height stays.
  fill(false)
  expect(height()).toBe(5000)
  layOut(390, 5000)
  expect(height()).toBeUndefined()

  fill(true)
  layOut(844, 5000)
  // A scroll during fullscreen must not release the height.
  act(() => result.current.handleScroll())
  expect(height()).toBe(5000)
  fill(false)
  // After fullscreen the same call releases it, although the width is still 844.
  act(() => result.current.handleScroll())
  expect(height()).toBeUndefined()
})
