/*
 * Checks that the progress bar seeks to where the finger lifts, although the page reports another
 * time during the touch. The mocked gesture library records the bar's callbacks so that the test
 * can call them, and a real `ShortsPlayer` writes its latest request to `script`, which `answer`
 * reads.
 */
import { act, render } from '@testing-library/react'
import type { ReactNode } from 'react'
import { ShortsPlayer } from './ShortsPlayer'
import { YouTubeProgressBar } from './YouTubeProgressBar'

type Touch = (event: { x: number }) => void
const mockFinger: Record<string, Touch> = {}
jest.mock('react-native-gesture-handler', () => {
  const steps = { get: (_: object, step: string) => (touch: Touch) => ((mockFinger[step] = touch), gesture) }
  const gesture: object = new Proxy({}, steps)
  return {
    Gesture: { Pan: () => gesture, Tap: () => gesture, Race: () => gesture },
    GestureDetector: ({ children }: { children: ReactNode }) => children,
  }
})

test('a touch seeks to its position, even if the page reports the time during the touch', async () => {
  jest.useFakeTimers()
  const player = new ShortsPlayer()
  let script = ''
  player.connect((given) => (script = given))
  const seekTo = jest.spyOn(player, 'seekTo')
  const answer = async (value: number) => player.resolve(/'(\d+)'/.exec(script)![1]!, value)

  const ignore = () => {}
  render(
    <YouTubeProgressBar player={player} onDurationKnown={ignore} onTimeChanged={ignore} onSeek={ignore} />,
  )
  await act(() => answer(40))
  // Ends the wait between two polls, so that a request for the time is pending when the touch
  // begins.
  await act(() => jest.advanceTimersByTimeAsync(500))
  await act(async () => {
    mockFinger.onBegin!({ x: 100 })
    await answer(2)
    mockFinger.onEnd!({ x: 100 })
    mockFinger.onFinalize!({ x: 100 })
    await jest.advanceTimersByTimeAsync(0)
  })
  // The bar keeps its estimated width of 400, so x = 100 is a share of 0.25, and 0.25 * 40 seconds
  // = 10.
  expect(seekTo.mock.calls).toEqual([[10]])
})
