/*
 * Checks that `useFlag` draws a component again only when its selected value changes, and that it
 * keeps one list between draws.
 */
import { act, render } from '@testing-library/react'
import { serveOnly } from '@/platform/flags/fakeFlags'
import { selectBottomNavBarConfig, selectSearchPlaceholder } from './selectors'
import { useFlag } from './useFlag'

jest.mock('@/platform/flags', () => jest.requireActual('@/platform/flags/fakeFlags'))

/**
 * `act` applies the resulting updates before the next step, so no draw is missed or merged with a
 * later one.
 */
const serve = (flags: Record<string, unknown>) => act(() => serveOnly(flags))

test('a component follows its flag, and is not drawn for others', () => {
  const drawn = jest.fn()
  const Placeholder = () => drawn(useFlag(selectSearchPlaceholder))
  serveOnly({ exploreConfig: { searchPlaceholder: 'Search' } })
  render(<Placeholder />)
  serve({ exploreConfig: { searchPlaceholder: 'Find' } })
  // Changes an unrelated flag while the placeholder stays "Find", so a third draw would fail the
  // test.
  serve({ exploreConfig: { searchPlaceholder: 'Find' }, ffNativeUiAds: true })
  expect(drawn.mock.calls).toEqual([['Search'], ['Find']])
})

test('a selector that makes a new list for each call gives one list until the flags change', () => {
  // A set tells lists apart by identity, so an equal but new list would raise its size to 2.
  const lists = new Set()
  const Tabs = () => void lists.add(useFlag(selectBottomNavBarConfig))
  const { rerender } = render(<Tabs />)
  rerender(<Tabs />)
  expect(lists.size).toBe(1)
})
