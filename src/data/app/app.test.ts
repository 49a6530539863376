/*
 * Checks the app slice and the app's stored values. Plain actions go straight through the reducer,
 * while `setAppState` is a thunk and needs a store, where it also logs analytics events. The
 * remaining tests cover the launch count and the rule for the login drawer, which both depend on
 * storage.
 */
import { configureStore } from '@reduxjs/toolkit'
import { selectPropertyConfigId } from '@/config'
import { getAnalytics4 } from '@/services/analytics'
import { stored } from '../stored'
import {
  appSlice,
  DEFAULT_STATE,
  fetchAppLaunchCountFromLocalStorage,
  incrementAppLaunchCountInLocalStorage,
  setAppState,
  setLoginBottomSheetVisible,
  shouldShowLoginDrawer,
  showLoginBottomSheetAutoPrompt,
} from '.'

const after = (...actions: Parameters<typeof appSlice.reducer>[1][]) =>
  actions.reduce(appSlice.reducer, DEFAULT_STATE)

const START = Date.parse('2026-03-01T12:00:00Z')

beforeEach(() => {
  // The clock stands at `START` until a test moves it, so that times can be compared exactly.
  jest.useFakeTimers({ now: START, doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] })
  localStorage.clear()
})
afterEach(() => jest.useRealTimers())

describe('the app state', () => {
  // The thunk calls `getAnalytics4` itself, so the spy sees its events only if both calls return
  // the same object.
  const logged = jest.spyOn(getAnalytics4(), 'logEvent').mockResolvedValue()
  const station = selectPropertyConfigId()
  beforeEach(() => logged.mockClear())

  const start = () => configureStore({ reducer: { '@app': appSlice.reducer } })

  test('measures the time in the foreground', () => {
    const store = start()
    store.dispatch(setAppState('active'))
    const { '@app': opened } = store.getState()
    expect(opened).toMatchObject({ appState: 'active', appOpenCount: 1, engagementStartTime: START })
    jest.setSystemTime(START + 12_500)
    store.dispatch(setAppState('background'))
    expect(store.getState()['@app']).toMatchObject({ appState: 'background', engagementStartTime: 0 })
    // Comparing the whole list also checks the order, and that nothing else was logged. 12,500 ms
    // become 12.5 seconds.
    expect(logged.mock.calls).toEqual([
      ['app_open', { station }],
      ['app_close', { station }, { engagement_time: 12.5 }],
    ])
  })

  test('reports no engagement time when the app was not in the foreground', () => {
    start().dispatch(setAppState('background'))
    // The start time is still 0 here. Subtracting it from the current time would report all the
    // time since 1970.
    expect(logged).toHaveBeenCalledWith('app_close', { station }, { engagement_time: 0 })
  })
})

test('hiding the login sheet resets that it opened automatically', () => {
  expect(after(showLoginBottomSheetAutoPrompt())).toMatchObject({
    loginBottomSheetVisible: true,
    loginBottomSheetIsAutoPrompt: true,
  })
  // Opening the sheet again doesn't touch the flag, so `false` shows that hiding has cleared it.
  expect(
    after(
      showLoginBottomSheetAutoPrompt(),
      setLoginBottomSheetVisible(false),
      setLoginBottomSheetVisible(true),
    ),
  ).toMatchObject({ loginBottomSheetVisible: true, loginBottomSheetIsAutoPrompt: false })
})

test('the launch count starts at 0 and grows', async () => {
  expect(await fetchAppLaunchCountFromLocalStorage()).toBe(0)
  // Both calls start before either has finished. If each read the count and wrote it back
  // separately, one launch could get lost.
  await Promise.all([incrementAppLaunchCountInLocalStorage(), incrementAppLaunchCountInLocalStorage()])
  expect(await fetchAppLaunchCountFromLocalStorage()).toBe(2)
})

test.each([
  { isLoggedIn: true, launches: 5, daysAgo: undefined, shows: false },
  { isLoggedIn: false, launches: 1, daysAgo: undefined, shows: false },
  { isLoggedIn: false, launches: 2, daysAgo: undefined, shows: true },
  { isLoggedIn: false, launches: 2, daysAgo: 6.5, shows: false },
  { isLoggedIn: false, launches: 2, daysAgo: 7, shows: true },
  // The dismissal has a timestamp in the future, stored while the phone's clock was wrong.
  { isLoggedIn: false, launches: 2, daysAgo: -30, shows: true },
])('decides whether to show the login drawer: %j', async ({ isLoggedIn, launches, daysAgo, shows }) => {
  await stored.APP_LAUNCH_COUNT.set(launches)
  // A negative age puts the dismissal after `START`. Without a stored dismissal, only the launch
  // count and the sign-in matter.
  if (daysAgo !== undefined) await stored.LOGIN_DRAWER_LAST_DISMISSED_AT.set(START - daysAgo * 86_400_000)
  expect(await shouldShowLoginDrawer(isLoggedIn, 7)).toBe(shows)
})
