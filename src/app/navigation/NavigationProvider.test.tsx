import { act, fireEvent, render } from '@testing-library/react'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { selectSnackBarBottomMargin } from '@/data/snackBar'
import { store } from '@/data/store'
import { push, SCREENS } from '@/navigation'
import { NavigationProvider } from './NavigationProvider'

beforeEach(async () => {
  global.fetch = () => new Promise(() => {})
  await act(async () => {
    render(
      <Provider store={store}>
        <SafeAreaProvider>
          <NavigationProvider initialRouteName={SCREENS.MAIN} />
        </SafeAreaProvider>
      </Provider>,
    )
  })
})

test('the snack bar keeps clear of the tab bar, and lies lower on the settings; Escape leads back', () => {
  const margin = () => selectSnackBarBottomMargin(store.getState())
  expect(margin()).toBe(76)
  act(() => push(SCREENS.SETTINGS))
  expect(margin()).toBe(11)
  act(() => void fireEvent.keyDown(window, { key: 'Escape' }))
  expect(margin()).toBe(76)
})
