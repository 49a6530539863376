/*
 * Runs the hook under fake timers and checks its two jobs: the repeated poll with its postponed
 * call, and the reload on opening the tab or returning to the app. The tests drive it by
 * rerendering with changed props, while app state changes come from the simulator.
 */
import { renderHook } from '@testing-library/react'
import { simulator } from '@/platform/simulator.web'
import { useWatchLiveFeedPoll, WATCH_LIVE_POLL_INTERVAL_MS } from './useWatchLiveFeedPoll'

beforeEach(() => jest.useFakeTimers())

test('polls while the tab is open; if a request is still running, the poll follows right after it', () => {
  const poll = jest.fn()
  const state = { isActive: true, isFetching: false, poll, reloadIfNeeded: () => {} }
  const { rerender, unmount } = renderHook(useWatchLiveFeedPoll, { initialProps: state })
  const pass = () => jest.advanceTimersByTime(WATCH_LIVE_POLL_INTERVAL_MS)
  expect(poll).toHaveBeenCalledTimes(0)
  pass()
  expect(poll).toHaveBeenCalledTimes(1)

  // The interval ends while a request runs, so the tick just marks a poll as due and the count
  // stays at 1. The rerender with `isFetching` false then polls without a further wait, which
  // makes 2.
  rerender({ ...state, isFetching: true })
  pass()
  expect(poll).toHaveBeenCalledTimes(1)
  rerender(state)
  expect(poll).toHaveBeenCalledTimes(2)

  // A poll falls due during a request, but the tab closes before the request ends. Closing drops
  // the due poll, so the count is still 2 after loading ends and another interval passes.
  rerender({ ...state, isFetching: true })
  pass()
  rerender({ ...state, isFetching: true, isActive: false })
  rerender({ ...state, isActive: false })
  pass()
  expect(poll).toHaveBeenCalledTimes(2)
  rerender(state)
  pass()
  expect(poll).toHaveBeenCalledTimes(3)
  unmount()
  pass()
  expect(poll).toHaveBeenCalledTimes(3)
})

test('reloads old live videos when the reader opens the tab, or returns to the app while it is open', () => {
  const reloadIfNeeded = jest.fn()
  const state = { isActive: false, isFetching: false, poll: () => {}, reloadIfNeeded }
  const { rerender } = renderHook(useWatchLiveFeedPoll, { initialProps: state })
  const visitAnotherApp = () => ['background', 'active'].forEach((sent) => simulator.send('appState', sent))
  // The tab is closed here, so this return must not reload.
  visitAnotherApp()
  expect(reloadIfNeeded).toHaveBeenCalledTimes(0)
  rerender({ ...state, isActive: true })
  expect(reloadIfNeeded).toHaveBeenCalledTimes(1)
  visitAnotherApp()
  expect(reloadIfNeeded).toHaveBeenCalledTimes(2)
})
