/*
 * Mounts the splash screen twice with the same store and checks that each mount adds one to the
 * stored launch count and logs one event.
 */
import { act, render, waitFor } from '@testing-library/react'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { fetchAppLaunchCountFromLocalStorage } from '@/data/app'
import { createAppStore } from '@/data/store'
import { selectIsFetchingWeather } from '@/data/weather'
import { getAnalytics4 } from '@/services/analytics'
import { SplashScreen } from '.'

jest.mock('@/platform/flags', () => jest.requireActual('@/platform/flags/fakeFlags'))

const logEvent = jest.spyOn(getAnalytics4(), 'logEvent').mockResolvedValue()

test('each start counts as one launch, even if Android had closed only the window of the app', async () => {
  global.fetch = async () =>
    new Response(JSON.stringify({ data: [{ forecast: { city: 'Tarrow', current: { tempF: 70 } } }] }))
  // Created outside the loop, so the second round starts with the weather already in the store, as
  // when the process outlives its window.
  const store = createAppStore()

  for (const launch of [1, 2]) {
    const { unmount } = render(
      <Provider store={store}>
        <SafeAreaProvider>
          <SplashScreen />
        </SafeAreaProvider>
      </Provider>,
    )
    await waitFor(() => expect(logEvent).toHaveBeenCalledTimes(launch))
    // Lets the weather request finish inside `act`, so that its state updates are applied before
    // the checks below.
    await act(async () => {
      while (selectIsFetchingWeather(store.getState())) await new Promise((resolve) => setTimeout(resolve))
    })
    expect(await fetchAppLaunchCountFromLocalStorage()).toBe(launch)
    // Checked again after the weather has settled, to catch a second event that arrives late.
    expect(logEvent).toHaveBeenCalledTimes(launch)
    unmount()
  }
})
