/*
 * Takes one embedded page through time-outs, retries, a load and a restart, with fake timers.
 * `shown` records attempt and status at each render.
 */
import { act, renderHook } from '@testing-library/react'
import { retryEvents } from '@/data/connection/retryEvents'
import { useEmbedLoading } from './useEmbedLoading'

it('lets a running load continue, and reloads the page once it has failed', () => {
  jest.useFakeTimers()
  const shown: string[] = []
  const { result } = renderHook(() => {
    const loading = useEmbedLoading()
    shown.push(`${loading.attempt} ${loading.status}`)
    return loading
  })
  const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms))
  const tellOfMoment = () => act(() => retryEvents.announce())

  // The announcement at 10 s only notes a retry. The time limit at 15 s then starts attempt 1.
  pass(10_000)
  tellOfMoment()
  pass(4999)
  expect(new Set(shown)).toEqual(new Set(['0 loading']))
  pass(1)
  pass(14_999)
  expect(new Set(shown)).toEqual(new Set(['0 loading', '1 loading']))
  pass(1)
  expect(shown.at(-1)).toBe('1 missing')

  tellOfMoment()
  tellOfMoment()
  // The first report starts attempt 3. The second still comes from the render of attempt 2, so it
  // is ignored.
  act(() => {
    result.current.handleFailure()
    result.current.handleFailure()
  })
  expect(shown.at(-1)).toBe('3 loading')
  // `handleLoad` drops the retry noted here, so the time-out after the restart ends in `missing`.
  tellOfMoment()
  act(() => result.current.handleLoad())
  expect(shown.at(-1)).toBe('3 there')

  // When the system has ended the page's process, the page has to load again within the time limit.
  act(() => result.current.handleRestart())
  pass(15_000)
  expect(shown.at(-1)).toBe('3 missing')
})
