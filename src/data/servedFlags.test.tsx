/*
 * Checks that a component reading remote flags through `useAppSelector` renders again exactly when
 * its selected value changes. The real flag module is replaced by the fake one, `draw` records the
 * hook's result on each render, and `serve` changes the flags while the component is mounted. The
 * recorded list therefore shows both the values and the number of renders.
 */
import { act, render } from '@testing-library/react'
import { Provider } from 'react-redux'
import { selectFfEnableWidgets, selectSearchPlaceholder } from '@/config'
import { serveOnly } from '@/platform/flags/fakeFlags'
import { useAppSelector } from './hooks'
import { selectShortsEnabled, setShortsEnabledImmediate } from './settings'
import { store } from './store'

jest.mock('@/platform/flags', () => jest.requireActual('@/platform/flags/fakeFlags'))

const serve = (flags: Record<string, unknown>) => act(() => serveOnly(flags))

function draw(useValue: () => unknown) {
  const drawn: unknown[] = []
  // `void` drops the number that `push` returns, so the component renders nothing.
  const Open = () => void drawn.push(useValue())
  render(<Open />, { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> })
  return drawn
}

test('a component renders again when its flag changes, but not for other flags', () => {
  serveOnly({ exploreConfig: { searchPlaceholder: 'Search' } })
  const drawn = draw(() => useAppSelector(selectSearchPlaceholder))
  serve({ exploreConfig: { searchPlaceholder: 'Find' } })
  // The placeholder arrives in a new object but is the same string, so no third entry may appear.
  serve({ exploreConfig: { searchPlaceholder: 'Find' }, ffNativeUiAds: true })
  expect(drawn).toEqual(['Search', 'Find'])
})

test('a selector that combines a flag and a state value updates for both', () => {
  serveOnly({ ffEnableWidgets: false })
  act(() => void store.dispatch(setShortsEnabledImmediate(false)))
  // `join` makes a string, which compares by value. A new array for each call would never equal
  // the previous one.
  const drawn = draw(() =>
    useAppSelector((state) => [selectFfEnableWidgets(), selectShortsEnabled(state)].join()),
  )
  serve({ ffEnableWidgets: true })
  act(() => void store.dispatch(setShortsEnabledImmediate(true)))
  expect(drawn).toEqual(['false,false', 'true,false', 'true,true'])
})
