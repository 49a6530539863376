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

it('counts one view for each visit to a screen, however often that tries again', async () => {
  let hasFailed = true
  const Page = () => (hasFailed ? <ConnectedErrorScreen /> : null)
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="Search">{() => <Page />}</Stack.Screen>
          <Stack.Screen name="Story">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  )
  const draw = (failed: boolean) =>
    act(async () => {
      hasFailed = failed
      navigationRef.setParams({ drawnAt: performance.now() } as never)
    })
  const tryAgain = async () => {
    await draw(false)
    await draw(true)
  }
  await tryAgain()
  await tryAgain()
  expect(logEvent).toHaveBeenCalledTimes(1)

  await draw(false)
  await act(async () => navigationRef.navigate('Story' as never))
  await act(async () => navigationRef.goBack())
  await draw(true)
  expect(logEvent).toHaveBeenCalledTimes(2)
})
