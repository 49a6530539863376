/*
 * Renders the connected error screen inside a real navigator and store, then counts the analytics
 * events it sends. Each retry is simulated by removing the error and showing it again, while
 * navigation starts a new visit.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render } from '@testing-library/react'
import { Provider } from 'react-redux'
import { store } from '@/data/store'
import { navigationRef } from '@/navigation'
import { getAnalytics4 } from '@/services/analytics'
import { ConnectedErrorScreen } from '.'

jest.mock('@/platform/flags', () => jest.requireActual('@/platform/flags/fakeFlags'))

const Stack = createNativeStackNavigator()
const logEvent = jest.spyOn(getAnalytics4(), 'logEvent').mockResolvedValue()

const app = (hasFailed: boolean) => (
  <Provider store={store}>
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Search">{() => hasFailed && <ConnectedErrorScreen />}</Stack.Screen>
        <Stack.Screen name="Story">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>
  </Provider>
)

it('logs one error view per visit to a screen, however often the screen retries', async () => {
  const { rerender } = render(app(true))
  // The first rerender unmounts the error screen and the second mounts a new one, so its component
  // state is lost between retries.
  const tryAgain = () => {
    rerender(app(false))
    rerender(app(true))
  }
  tryAgain()
  tryAgain()
  expect(logEvent).toHaveBeenCalledTimes(1)

  // Errors shown behind Story add no event. The second event comes only after going back.
  await act(async () => navigationRef.navigate('Story' as never))
  tryAgain()
  tryAgain()
  expect(logEvent).toHaveBeenCalledTimes(1)
  await act(async () => navigationRef.goBack())
  tryAgain()
  expect(logEvent).toHaveBeenCalledTimes(2)
})
