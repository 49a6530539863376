/*
 * Mounts the sign-out hook beside a real navigation container, ends the session through
 * `sessionEnd.notify`, and checks which screens are left on the stack.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render } from '@testing-library/react'
import { Provider } from 'react-redux'
import { getRootState, navigationRef, push, SCREENS } from '@/navigation'
import { SpotIMAPI } from '@/platform/comments'
import { sessionEnd } from '@/platform/identity'
import { createLightweightMockedStore } from '@tests/mockedStore'
import { useSessionEnd } from './useSessionEnd'

/**
 * Jest moves `jest.mock` above this line and accepts outer variables in its factory only if their
 * names begin with `mock`.
 */
const mockClearCredentials = jest.fn(async () => {})
jest.mock('@/platform/identity', () => ({
  ...jest.requireActual<object>('@/platform/identity'),
  // `user` is undefined here, not null, so `signOut` continues but shows no snack bar.
  useIdentity: () => ({ clearCredentials: mockClearCredentials }),
}))

const Stack = createNativeStackNavigator()
const Empty = () => null

function App() {
  useSessionEnd()
  return (
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        {[SCREENS.MAIN, SCREENS.STORY, SCREENS.EDIT_PROFILE].map((name) => (
          <Stack.Screen key={name} name={name} component={Empty} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  )
}

const screens = () => getRootState()?.routes.map(({ name }) => name)

it('closes all account screens, even below others, but none that the next reader opens', async () => {
  // This logout never settles, so the sign-out has to finish without its answer.
  jest.spyOn(SpotIMAPI, 'logout').mockReturnValue(new Promise(() => {}))
  jest.useFakeTimers()
  render(
    <Provider store={createLightweightMockedStore()}>
      <App />
    </Provider>,
  )
  act(() => {
    push(SCREENS.EDIT_PROFILE)
    push(SCREENS.STORY, { uuid: '1' })
    push(SCREENS.EDIT_PROFILE)
  })
  // The stack is now main, profile, story, profile; both profile screens must go, including the
  // one below the story.
  await act(async () => sessionEnd.notify())
  expect(mockClearCredentials).toHaveBeenCalled()
  expect(screens()).toEqual([SCREENS.MAIN, SCREENS.STORY])

  act(() => push(SCREENS.EDIT_PROFILE))
  // Gives timers left over from the pending logout time to fire. A second, late closing would
  // remove the screen that was just opened.
  await act(() => jest.advanceTimersByTimeAsync(10_000))
  expect(screens()).toEqual([SCREENS.MAIN, SCREENS.STORY, SCREENS.EDIT_PROFILE])
})
