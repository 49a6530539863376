/*
 * Checks the error bar in a native stack, with the snack bar rendered beside the navigator so that
 * it doesn't depend on any one screen. One screen fails on a press, one fails as soon as it
 * mounts, and an empty one only serves to cover the first.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, render, screen } from '@testing-library/react'
import { useEffect, useEffectEvent } from 'react'
import { Text } from 'react-native'
import { Provider } from 'react-redux'
import { ConnectedSnackBarWrapper } from '@/components/kit/snackBar'
import { goBack, navigationRef, push, SCREENS } from '@/navigation'
import { createLightweightMockedStore } from '@tests/mockedStore'
import { useErrorBar } from './useErrorBar'

const Stack = createNativeStackNavigator()
const Empty = () => null

/**
 * Reports its failure from the mount effect, without a press.
 */
function FailingAtOnce() {
  const fail = useEffectEvent(useErrorBar().show)
  useEffect(() => fail(), [])
  return null
}

const Form = () => <Text onPress={useErrorBar().show}>Fail</Text>
const fail = () => fireEvent.click(screen.getByText('Fail'))

const bar = () => screen.queryByText(/SOMETHING FAILED TO LOAD/)
const slide = () => act(() => jest.advanceTimersByTimeAsync(1000))

it('shows a failure only while its screen is in front', async () => {
  jest.useFakeTimers()
  render(
    <Provider store={createLightweightMockedStore()}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name={SCREENS.EDIT_PROFILE} component={Form} />
          <Stack.Screen name={SCREENS.STORY} component={Empty} />
          <Stack.Screen name={SCREENS.NEWSLETTER_PREFERENCES} component={FailingAtOnce} />
        </Stack.Navigator>
      </NavigationContainer>
      <ConnectedSnackBarWrapper />
    </Provider>,
  )
  fail()
  expect(bar()).toBeTruthy()
  act(() => push(SCREENS.STORY, { uuid: '1' }))
  await slide()
  expect(bar()).toBeNull()

  // The form stays mounted below the story, so its text can still be pressed, but `show` does
  // nothing because the screen is not focused.
  fail()
  expect(bar()).toBeNull()
  act(() => goBack())
  fail()
  expect(bar()).toBeTruthy()

  // The next screen reports a failure of its own, with the same message.
  act(() => push(SCREENS.NEWSLETTER_PREFERENCES))
  // The form loses focus here and hides its own bar. The new screen's bar must survive that,
  // although its text is the same.
  await slide()
  expect(bar()).toBeTruthy()
})
