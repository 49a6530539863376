import type { GestureResponderEvent } from 'react-native'
import type * as StrayTaps from '.'

const { strayTapStop } = jest.requireActual<typeof StrayTaps>('./index.ts')

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const touch = (target: string, pageX: number) =>
  ({ nativeEvent: { target, pageX, pageY: 100 } }) as unknown as GestureResponderEvent

it.each([
  ['what has come in its place', 'story', 110, 200, true],
  ['the same button', 'button', 110, 200, false],
  ['what stands beside it', 'story', 200, 200, false],
  ['what the reader has seen meanwhile', 'story', 110, 500, false],
])('a second tap on %s', (_, target, x, afterMs, isStopped) => {
  strayTapStop.onTouchEndCapture!(touch('button', 100))
  // What it opens is drawn.
  jest.advanceTimersToNextTimer()
  jest.advanceTimersByTime(afterMs)
  expect(strayTapStop.onStartShouldSetResponderCapture!(touch(target, x))).toBe(isStopped)
})
