/*
 * Drives the hook with fake timers and simulated app states, so no real time passes.
 */
import { act, renderHook } from '@testing-library/react'
import { simulator } from '@/platform/simulator.web'
import { useTimeLimit } from './useTimeLimit'

it('counts only while the app is in the foreground, and restarts with each attempt', () => {
  jest.useFakeTimers()
  const onOver = jest.fn()
  const limit = renderHook((attempt: number) => useTimeLimit(true, 1000, onOver, attempt), {
    initialProps: 0,
  })
  const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms))
  // Each wait of 999 ms ends 1 ms before the limit. The new attempt and the return to the app both
  // restart from 0, so only the last 1 ms completes a full 1000.
  pass(999)
  limit.rerender(1)
  pass(999)
  act(() => simulator.send('appState', 'background'))
  pass(5000)
  act(() => simulator.send('appState', 'active'))
  pass(999)
  expect(onOver).not.toHaveBeenCalled()
  pass(1)
  expect(onOver).toHaveBeenCalledTimes(1)
})
