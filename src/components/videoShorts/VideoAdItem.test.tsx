/*
 * Drives the ad page through a fake player that logs its calls in order. `rerender` changes the
 * props, and the captured view props let the test fire player events by hand.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { Provider } from 'react-redux'
import { store } from '@/data/store'
import { serveOnly } from '@/platform/flags/fakeFlags'
import type { PlayerViewProps } from '@/platform/player'
import { VideoAdItem } from './VideoAdItem'

/**
 * Jest lifts `jest.mock` above the other code and lets its factory use outer variables only if
 * their names start with `mock`.
 */
let mockView: PlayerViewProps
const mockSeen: string[] = []
jest.mock('@/platform/flags', () => jest.requireActual('@/platform/flags/fakeFlags'))
jest.mock('@/platform/player', () => ({
  createPlayer: () => ({
    load: () => void mockSeen.push('load'),
    unload: jest.fn(),
    destroy: jest.fn(),
    mute: jest.fn(),
    unmute: jest.fn(),
    scheduleAd: jest.fn(),
    play: () => void mockSeen.push('play'),
    pause: () => void mockSeen.push('pause'),
  }),
  PlayerView(props: PlayerViewProps) {
    mockView = props
    return null
  },
}))

test('a covered ad pauses and resumes; after an interruption, only the reader can resume it; leaving it loads another ad', async () => {
  serveOnly()
  const slot = (isHeld: boolean, isInView = true) => (
    <Provider store={store}>
      <VideoAdItem isInView={isInView} isHeld={isHeld} scrollToNext={jest.fn()} />
    </Provider>
  )
  const { rerender } = await act(async () => render(slot(false)))
  // The fake never becomes ready by itself. This call moves the ad from loading to playing, since
  // the page is in view.
  act(() => mockView.onReady!())
  rerender(slot(true))
  rerender(slot(false))
  expect(mockSeen).toEqual(['load', 'play', 'pause', 'play'])

  act(() => mockView.onInterrupted!())
  rerender(slot(true))
  rerender(slot(false))
  // The interruption causes the single pause. Holding and releasing the page adds nothing, because
  // the ad is waiting the whole time.
  expect(mockSeen.slice(4)).toEqual(['pause'])
  fireEvent.click(screen.getByLabelText('Play video'))
  expect(mockSeen.slice(5)).toEqual(['play'])

  // Leaving the page after the ad has started loads the next one at once, but does not play it.
  rerender(slot(false, false))
  expect(mockSeen.slice(6)).toEqual(['load'])
})
