/*
 * Tests the phone's blocker with DOM elements in place of native views, since the blocker needs
 * only `id`, `parentElement` and `contains`. Each case ends a first tap at x = 100, lets time
 * pass, and checks whether a second touch would be claimed.
 */
import type { GestureResponderEvent } from 'react-native'
import type * as StrayTaps from '.'

beforeEach(() => {
  jest.useFakeTimers()
  // The blocker keeps the last tap in a module variable, so each case loads the module anew.
  jest.resetModules()
})
afterEach(() => jest.useRealTimers())

const view = () => document.createElement('div')
const button = view()
const label = button.appendChild(view())
const story = view()
/**
 * Each call builds a new button, so two of them have no element in common and match only by the id
 * found around the inner view.
 */
const wayBack = () => Object.assign(view(), { id: 'back' }).appendChild(view())

const touch = (target: HTMLElement, pageX: number) =>
  ({ target, nativeEvent: { pageX, pageY: 100 } }) as unknown as GestureResponderEvent

// The limits are 24 for the distance and 400 ms for the time. So x = 110 is the same place (10
// away) and x = 130 is not (30 away), while 200 ms is too quick and 500 ms is not.
it.each([
  ['is ignored if it hits another button that has appeared there', label, story, 110, 200, true],
  ['counts on the same button', label, label, 110, 200, false],
  ['counts on the same button, even beside its label', label, button, 110, 200, false],
  ['counts on the back button of the next screen', wayBack(), wayBack(), 110, 200, false],
  ['counts on another button beside the first tap', label, story, 130, 200, false],
  ['counts if the reader has had time to see the new button', label, story, 110, 500, false],
])('a second tap %s', (_, first, target, x, afterMs, isStopped) => {
  const { strayTapBlocker } = jest.requireActual<typeof StrayTaps>('./index.ts')
  strayTapBlocker.onTouchEndCapture!(touch(first, 100))
  // Run the timer with which the blocker waits for the next render. `afterMs` starts after this render.
  jest.advanceTimersToNextTimer()
  jest.advanceTimersByTime(afterMs)
  expect(strayTapBlocker.onStartShouldSetResponderCapture!(touch(target, x))).toBe(isStopped)
})
