/*
 * Checks how broadcast times are parsed and formatted, which state they give, and that the hook
 * keeps this state current. The hook tests run on fake timers, so days pass at once.
 */
import { act, renderHook } from '@testing-library/react'
import { simulator } from '@/platform/simulator.web'
import { formatStart, getBroadcastState, parseTimestamp, useBroadcastState } from './broadcast'

const DAY = 24 * 60 * 60 * 1000

test.each([
  ['1767225600', 1767225600000],
  ['1767225600000', 1767225600000],
  ['soon', NaN],
  [undefined, NaN],
])('reads the timestamp %p as %p', (text, time) => expect(parseTimestamp(text)).toBe(time))

test.each([
  [2, 3, 'upcoming'],
  [2, NaN, 'upcoming'],
  [0, 3, 'live'],
  [-1, 0, 'expired'],
  [NaN, 0, 'expired'],
  [2, 0, 'expired'],
  [0, NaN, undefined],
  [NaN, 3, undefined],
])('a broadcast from %p to %p is %p at time 1', (start, end, state) =>
  expect(getBroadcastState(start, end, 1)).toBe(state),
)

// The dates are built in local time, as `formatStart` reads them, so the result doesn't depend on
// the time zone. Month 7 is August.
test.each([
  [new Date(2026, 7, 1, 18, 5), 'SAT 6:05 PM'],
  [new Date(2026, 7, 2, 0, 30), 'SUN 12:30 AM'],
])('formats %s as %p', (date, text) => expect(formatStart(date.getTime())).toBe(text))

test('a broadcast has ended when the reader returns to the app after its end', () => {
  jest.useFakeTimers()
  const end = Date.now() + DAY
  const { result } = renderHook(() => useBroadcastState(end - 2 * DAY, end))
  act(() => simulator.send('appState', 'background'))
  // While the device sleeps, no timer runs.
  jest.setSystemTime(end + DAY)
  act(() => simulator.send('appState', 'active'))
  expect(result.current).toBe('expired')
})

// A timer can wait about 24.9 days at most. The first one therefore ends before the start, and the
// hook then sets another for the time that remains.
test('a broadcast starts and ends on time, even if it is weeks away', () => {
  jest.useFakeTimers()
  const start = Date.now() + 40 * DAY
  const { result, unmount } = renderHook(() => useBroadcastState(start, start + DAY))
  const passDays = (days: number) => act(() => void jest.advanceTimersByTime(days * DAY))

  passDays(39)
  expect(result.current).toBe('upcoming')
  // Day 40.5 lies between the start on day 40 and the end on day 41.
  passDays(1.5)
  expect(result.current).toBe('live')
  passDays(1)
  expect(result.current).toBe('expired')
  // With both times in the past, the hook has nothing left to wait for.
  expect(jest.getTimerCount()).toBe(0)
  unmount()
})
