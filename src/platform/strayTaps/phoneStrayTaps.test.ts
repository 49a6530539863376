import type { GestureResponderEvent } from 'react-native'
import type * as StrayTaps from '.'

beforeEach(() => {
  jest.useFakeTimers()
  jest.resetModules()
})
afterEach(() => jest.useRealTimers())

const view = () => document.createElement('div')
const button = view()
const label = button.appendChild(view())
const story = view()
const wayBack = () => Object.assign(view(), { id: 'back' }).appendChild(view())

const touch = (target: HTMLElement, pageX: number) =>
  ({ target, nativeEvent: { pageX, pageY: 100 } }) as unknown as GestureResponderEvent

it.each([
  ['what has come in its place', label, story, 110, 200, true],
  ['the same button', label, label, 110, 200, false],
  ['the same button, beside its label,', label, button, 110, 200, false],
  ["the next screen's way back", wayBack(), wayBack(), 110, 200, false],
  ['what stands beside it', label, story, 130, 200, false],
  ['what the reader has seen meanwhile', label, story, 110, 500, false],
])('a second tap on %s', (_, first, target, x, afterMs, isStopped) => {
  const { strayTapBlocker } = jest.requireActual<typeof StrayTaps>('./index.ts')
  strayTapBlocker.onTouchEndCapture!(touch(first, 100))
  // The first timer runs when the result of the first tap is rendered.
  jest.advanceTimersToNextTimer()
  jest.advanceTimersByTime(afterMs)
  expect(strayTapBlocker.onStartShouldSetResponderCapture!(touch(target, x))).toBe(isStopped)
})
