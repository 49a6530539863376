/*
 * Exercises the place search with fake timers, which also control the clock that the hook reads,
 * so the half-second interval can be checked to the millisecond. By default the search functions
 * return a promise that never settles, which keeps a started search running. Tests that need an
 * outcome queue it for a single call.
 */
import { act, renderHook } from '@testing-library/react'
import { retryEvents } from '@/data/connection/retryEvents'
import { usePlaceSearch } from './usePlaceSearch'

const unanswered = new Promise<void>(() => {})
const search = {
  searchCity: jest.fn<Promise<void>, [string]>(),
  searchZipCode: jest.fn<Promise<void>, [string]>(),
  clear: jest.fn(),
}

/**
 * Renders a new hook per call, so its first search does not wait for an interval left by an
 * earlier call.
 */
function type(texts: [text: string, msBefore: number][]) {
  const { result, unmount } = renderHook(() => usePlaceSearch(search))
  for (const [text, msBefore] of texts)
    act(() => {
      // Time passes before the keystroke, so a delayed search that falls due still runs with the
      // previous text.
      jest.advanceTimersByTime(msBefore)
      result.current.changeText(text)
    })
  return { result, unmount }
}

beforeEach(() => {
  jest.clearAllMocks()
  search.searchCity.mockReturnValue(unanswered)
  search.searchZipCode.mockReturnValue(unanswered)
  jest.useFakeTimers()
})

test('searches for the first letters immediately, then for the latest text every half second', () => {
  type([
    ['Spr', 0],
    ['Spri', 100],
    ['Sprin', 300],
  ])
  expect(search.searchCity.mock.calls).toEqual([['Spr']])
  // 'Spr' was sent at 0 ms and 'Sprin' typed at 400 ms, so 100 of the 500 ms remain.
  act(() => jest.advanceTimersByTime(99))
  expect(search.searchCity).toHaveBeenCalledTimes(1)
  act(() => jest.advanceTimersByTime(1))
  expect(search.searchCity.mock.calls).toEqual([['Spr'], ['Sprin']])
})

test('a text that is too short cancels the delayed search, and so does leaving the screen', () => {
  const { result } = type([
    ['Spr', 0],
    ['Spri', 100],
    ['Sp', 100],
  ])
  expect(result.current.isSearching).toBe(false)
  expect(search.clear).toHaveBeenCalledTimes(1)

  type([
    ['Spr', 0],
    ['Spri', 100],
  ]).unmount()
  jest.runAllTimers()
  // One 'Spr' comes from each rendered hook. Neither 'Spri' was sent, although all timers have
  // run.
  expect(search.searchCity.mock.calls).toEqual([['Spr'], ['Spr']])
})

// Each row holds the text, the expected zip code calls and the expected city calls. A text that
// starts with a digit needs exactly five digits; otherwise nothing is searched and `clear` runs
// once.
test.each([
  ['98606', [['98606']], []],
  ['9860', [], []],
  ['986061', [], []],
  ['9860a', [], []],
  ['Port 5', [], [['Port 5']]],
])('searches for %p as a zip code, as a city or not at all', (text, zipCodes, cities) => {
  type([[text, 0]])
  expect(search.searchZipCode.mock.calls).toEqual(zipCodes)
  expect(search.searchCity.mock.calls).toEqual(cities)
  expect(search.clear).toHaveBeenCalledTimes(zipCodes.length + cities.length > 0 ? 0 : 1)
})

test('repeats a failed search when it may succeed, and ignores the results of older searches', async () => {
  let failLate = () => {}
  // Stays open until `failLate` rejects it, which happens after the newer search for 'Spring' has
  // been answered.
  search.searchCity.mockReturnValueOnce(new Promise((_, reject) => (failLate = reject)))
  search.searchCity.mockResolvedValueOnce()
  const { result } = type([['Spr', 0]])
  expect(result.current.status).toBe('running')
  await act(async () => {
    result.current.changeText('Spring')
    // The async variant also lets promise callbacks run, so the answer to the delayed search is
    // processed.
    await jest.advanceTimersByTimeAsync(500)
  })
  await act(async () => failLate())
  expect(result.current.status).toBe('answered')

  search.searchCity.mockRejectedValueOnce(new Error('offline'))
  await act(async () => {
    result.current.changeText('Springs')
    await jest.advanceTimersByTimeAsync(500)
  })
  expect(result.current.status).toBe('failed')

  search.searchCity.mockResolvedValueOnce()
  await act(async () => retryEvents.announce())
  expect(search.searchCity.mock.lastCall).toEqual(['Springs'])
  expect(result.current.status).toBe('answered')
  // The status is no longer 'failed', so another retry event must not add a search.
  const searches = search.searchCity.mock.calls.length
  await act(async () => retryEvents.announce())
  expect(search.searchCity).toHaveBeenCalledTimes(searches)
})
