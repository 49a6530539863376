import type { GestureResponderEvent } from 'react-native'
import type * as StrayTaps from '.'

const { strayTapStop } = jest.requireActual<typeof StrayTaps>('./index.ts')

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const view = () => document.createElement('div')
const button = view()
const label = button.appendChild(view())
const story = view()

const touch = (target: HTMLElement, pageX: number) =>
  ({ target, nativeEvent: { pageX, pageY: 100 } }) as unknown as GestureResponderEvent

it.each([
  ['what has come in its place', story, 110, 200, true],
  ['the same button', label, 110, 200, false],
  ['the same button, beside its label,', button, 110, 200, false],
  ['what stands beside it', story, 130, 200, false],
  ['what the reader has seen meanwhile', story, 110, 500, false],
])('a second tap on %s', (_, target, x, afterMs, isStopped) => {
  strayTapStop.onTouchEndCapture!(touch(label, 100))
  // What it opens is drawn.
  jest.advanceTimersToNextTimer()
  jest.advanceTimersByTime(afterMs)
  expect(strayTapStop.onStartShouldSetResponderCapture!(touch(target, x))).toBe(isStopped)
})
