/*
 * Renders the provider with a chosen bottom inset and reads the resulting snack bar margin from
 * the shared store. Navigation, rotation and the Escape key each have to update that margin.
 */
import { act, fireEvent, render } from '@testing-library/react'
import { SafeAreaInsetsContext, SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { setHasRequestedPermissions } from '@/data/notifications'
import { selectSnackBarBottomMargin } from '@/data/snackBar'
import { store } from '@/data/store'
import { push, SCREENS } from '@/navigation'
import { NavigationProvider } from './NavigationProvider'

const app = (bottom: number) => (
  <Provider store={store}>
    <SafeAreaProvider>
      <SafeAreaInsetsContext.Provider value={{ top: 0, right: 0, bottom, left: 0 }}>
        <NavigationProvider initialRouteName={SCREENS.MAIN} />
      </SafeAreaInsetsContext.Provider>
    </SafeAreaProvider>
  </Provider>
)

test('the snack bar stays above the tab bar, and is lower on the settings screen; Escape goes back', async () => {
  // Requests stay pending, so no response can change the state during the test.
  global.fetch = () => new Promise(() => {})
  await store.dispatch(setHasRequestedPermissions(true))
  const { rerender } = await act(async () => render(app(0)))
  const margin = () => selectSnackBarBottomMargin(store.getState())
  // The margin is the inset plus 76 above the tab bar, or plus 11 on the settings screen.
  expect(margin()).toBe(76)
  act(() => push(SCREENS.SETTINGS))
  expect(margin()).toBe(11)
  // Rotating the device changes the bottom inset.
  rerender(app(20))
  expect(margin()).toBe(31)
  // The inset is still 20 after going back, so the margin becomes 20 + 76 = 96.
  act(() => void fireEvent.keyDown(window, { key: 'Escape' }))
  expect(margin()).toBe(96)
})
