/*
 * Counts the requests for the account while fake time runs and a mocked `fetch` answers each one
 * with status 500. The identity is mocked as signed in, but the store is the real one. The steps
 * build on each other, because the pause before a retry depends on the failures so far.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render } from '@testing-library/react'
import { Provider } from 'react-redux'
import { store } from '@/data/store'
import { goBack, navigationRef, push, SCREENS } from '@/navigation'
import { useRequiredAccount } from './useRequiredAccount'

jest.mock('@/platform/identity', () => ({
  ...jest.requireActual<object>('@/platform/identity'),
  useIdentity: () => ({ user: { sub: 'auth0|1' } }),
  // Only the middle part of the token carries data: a base64 payload with the same `sub` as the
  // user above.
  getStoredCredentials: async () => ({ idToken: `h.${btoa('{"sub":"auth0|1"}')}.s`, accessToken: 'access' }),
}))

const Stack = createNativeStackNavigator()
const Empty = () => null
function Form() {
  useRequiredAccount()
  return null
}

it('retries a failed request for the account at growing intervals, but not below another screen', async () => {
  jest.useFakeTimers()
  const service = (global.fetch = jest.fn(async () => new Response('{}', { status: 500 })))
  const passSeconds = async (seconds: number) => {
    // Clearing the count first makes each result cover only its own span of time.
    service.mockClear()
    await act(() => jest.advanceTimersByTimeAsync(seconds * 1000))
    return service.mock.calls.length
  }
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name={SCREENS.EDIT_PROFILE} component={Form} />
          <Stack.Screen name={SCREENS.STORY} component={Empty} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  )
  expect(await passSeconds(22)).toBe(3)
  // The intervals have grown: 180 seconds now bring no more requests than the first 22 did.
  expect(await passSeconds(180)).toBe(3)
  act(() => push(SCREENS.STORY, { uuid: '1' }))
  expect(await passSeconds(180)).toBe(0)
  act(() => goBack())
  // Coming back resets the count of failures, so the short first pause applies again.
  expect(await passSeconds(6)).toBe(1)
})
