/*
 * Checks, with requests that the test resolves by hand, that the refreshing flag belongs to one
 * zip code and not to the hook as a whole.
 */
import { act, renderHook } from '@testing-library/react'
import { useFreshWeather } from './useFreshWeather'

jest.mock('@/components/kit/useOnReturn', () => ({ useOnReturn: () => {} }))

it('does not show a newly selected place as refreshing while another place refreshes', async () => {
  let answer = () => {}
  const fetchWeather = () => new Promise<void>((resolve) => (answer = resolve))
  const { result, rerender } = renderHook(({ zip }) => useFreshWeather(zip, fetchWeather), {
    initialProps: { zip: '98604' },
  })
  act(() => void result.current.refresh())
  expect(result.current.refreshing).toBe(true)
  rerender({ zip: '98613' })
  expect(result.current.refreshing).toBe(false)

  // The next refresh overwrites `answer`, so this keeps the older resolver to finish the first
  // request while the second still runs.
  const answerFirst = answer
  act(() => void result.current.refresh())
  await act(async () => answerFirst())
  expect(result.current.refreshing).toBe(true)
  await act(async () => answer())
  expect(result.current.refreshing).toBe(false)
})
