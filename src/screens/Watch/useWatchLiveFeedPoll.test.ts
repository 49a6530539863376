import { renderHook } from '@testing-library/react'
import { useWatchLiveFeedPoll, WATCH_LIVE_POLL_INTERVAL_MS } from './useWatchLiveFeedPoll'

test('polls while the tab is visible; if a request is still running, the poll follows right after it', () => {
  jest.useFakeTimers()
  const poll = jest.fn()
  const state = { isActive: true, isFetching: false, poll }
  const { rerender, unmount } = renderHook(useWatchLiveFeedPoll, { initialProps: state })
  const pass = () => jest.advanceTimersByTime(WATCH_LIVE_POLL_INTERVAL_MS)
  expect(poll).toHaveBeenCalledTimes(1)
  pass()
  expect(poll).toHaveBeenCalledTimes(2)

  rerender({ ...state, isFetching: true })
  pass()
  expect(poll).toHaveBeenCalledTimes(2)
  rerender(state)
  expect(poll).toHaveBeenCalledTimes(3)

  rerender({ ...state, isFetching: true })
  pass()
  rerender({ ...state, isFetching: true, isActive: false })
  rerender({ ...state, isActive: false })
  pass()
  expect(poll).toHaveBeenCalledTimes(3)
  rerender(state)
  expect(poll).toHaveBeenCalledTimes(4)
  unmount()
  pass()
  expect(poll).toHaveBeenCalledTimes(4)
})
