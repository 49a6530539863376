import { act, renderHook } from '@testing-library/react'
import { usePlaceSearch } from './usePlaceSearch'

const search = { searchCity: jest.fn(), searchZipCode: jest.fn(), clear: jest.fn() }

function type(texts: [text: string, msBefore: number][]) {
  const { result, unmount } = renderHook(() => usePlaceSearch(search))
  for (const [text, msBefore] of texts)
    act(() => {
      jest.advanceTimersByTime(msBefore)
      result.current.changeText(text)
    })
  return { result, unmount }
}

beforeEach(() => {
  jest.clearAllMocks()
  jest.useFakeTimers()
})

test('the first letters are searched at once, then the latest text each half-second', () => {
  type([
    ['Spr', 0],
    ['Spri', 100],
    ['Sprin', 300],
  ])
  expect(search.searchCity.mock.calls).toEqual([['Spr']])
  jest.advanceTimersByTime(99)
  expect(search.searchCity).toHaveBeenCalledTimes(1)
  jest.advanceTimersByTime(1)
  expect(search.searchCity.mock.calls).toEqual([['Spr'], ['Sprin']])
})

test('too short a text takes back the search that waits, and so does leaving', () => {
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
  expect(search.searchCity.mock.calls).toEqual([['Spr'], ['Spr']])
})

test.each([
  ['98606', [['98606']], []],
  ['9860', [], []],
  ['986061', [], []],
  ['9860a', [], []],
  ['Port 5', [], [['Port 5']]],
])('%p is searched as what it is', (text, zipCodes, cities) => {
  type([[text, 0]])
  expect(search.searchZipCode.mock.calls).toEqual(zipCodes)
  expect(search.searchCity.mock.calls).toEqual(cities)
  expect(search.clear).toHaveBeenCalledTimes(zipCodes.length + cities.length > 0 ? 0 : 1)
})
