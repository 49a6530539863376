/*
 * Checks how `turnTo` depends on `open`. Before a day is opened, its updater returns the previous
 * undefined value. Afterwards, it stores the very object that it is given, hence `toBe`.
 */
import { act, renderHook } from '@testing-library/react'
import type { ForecastDay } from '@/data/weather'
import { useWeatherDrawer } from './useWeatherDrawer'

it('follows the reader’s swipes while it is open, and stays closed if a swipe is reported late', () => {
  const [monday, tuesday] = ['Monday', 'Tuesday'].map((dayOfWeek) => ({ dayOfWeek }) as ForecastDay)
  const { result } = renderHook(() => useWeatherDrawer())
  act(() => result.current.turnTo(tuesday!))
  expect(result.current.openedDay).toBeUndefined()
  act(() => result.current.open(monday!))
  act(() => result.current.turnTo(tuesday!))
  expect(result.current.openedDay).toBe(tuesday)
})
