/*
 * Checks against the app's store how the reader's choice, the experiment group and the configured
 * default decide together whether the card shows. Each row sets the store to the opposite of the
 * expected value, makes a choice if it has one, then opens the hook again and applies the default.
 */
import { act, renderHook } from '@testing-library/react'
import type { PropsWithChildren } from 'react'
import { Provider } from 'react-redux'
import { serveOnly } from '@/platform/flags/fakeFlags'
import { setShouldShowWeatherWidget } from '../settings'
import { store } from '../store'
import { applyWeatherWidgetDefault, useShouldShowWeatherWidget } from '.'

jest.mock('@/platform/flags', () => jest.requireActual('@/platform/flags/fakeFlags'))

function open() {
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>
  return renderHook(() => useShouldShowWeatherWidget(), { wrapper })
}

const follow = () => store.dispatch(applyWeatherWidgetDefault())

/**
 * A row without a group gets an experiment that is not running. Otherwise the single group holds
 * 100 percent, so there is no other group to land in.
 */
const running = (value?: string) => ({
  isExperimentRunning: value !== undefined,
  name: 'weatherWidgetExperiment',
  groups: [{ name: 'only', percentage: 100, value }],
})

beforeEach(() => localStorage.clear())

it.each([
  { choice: undefined, group: undefined, byDefault: false, shown: false },
  { choice: undefined, group: undefined, byDefault: true, shown: true },
  { choice: undefined, group: 'true', byDefault: false, shown: true },
  { choice: undefined, group: 'false', byDefault: true, shown: false },
  { choice: undefined, group: 'blue', byDefault: true, shown: false },
  { choice: true, group: 'false', byDefault: false, shown: true },
  { choice: false, group: 'true', byDefault: true, shown: false },
])(
  'shows the weather card by choice, experiment and default: %j',
  async ({ choice, group, byDefault, shown }) => {
    serveOnly({ defaultShowWeatherWidget: byDefault, experimentConfig: running(group) })
    // The rows share one store, so the opposite value proves that this row itself produced the
    // result.
    await store.dispatch(setShouldShowWeatherWidget(!shown))
    if (choice !== undefined) {
      // The reader chooses while the default is still loading.
      const { result, unmount } = open()
      // The default starts first and the choice follows without waiting, so the choice has to win
      // against a default that is already under way.
      await act(() => Promise.all([follow(), result.current.update(choice)]))
      unmount()
    }
    const { result } = open()
    // After a choice, this second run must change nothing: in the row with choice true and group
    // 'false', applying the group would hide the card.
    await act(follow)
    expect(result.current.shouldShowWeatherWidget).toBe(shown)
  },
)
