import { NavigationContainer } from '@react-navigation/native'
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { store } from '@/data/store'
import { setSystemColorScheme } from '@/data/theme'
import {
  getRootState,
  navigate,
  navigationRef,
  push,
  registerNewsTabRepressHandler,
  SCREENS,
} from '@/navigation'
import { serveOnly } from '@/platform/flags/fakeFlags'
import { getActiveRouteName } from './activeRoute'
import { linking } from './linking'
import { NavigationRoot, type InitialRouteName } from './NavigationRoot'

jest.mock('@/platform/flags', () => jest.requireActual('@/platform/flags/fakeFlags'))

beforeEach(() => {
  serveOnly()
  global.fetch = async () => new Response('', { status: 404 })
})

const open = (initialRouteName: InitialRouteName = SCREENS.MAIN) =>
  act(
    async () =>
      void render(
        <Provider store={store}>
          <SafeAreaProvider
            initialMetrics={{
              frame: { x: 0, y: 0, width: 390, height: 844 },
              insets: { top: 0, left: 0, right: 0, bottom: 0 },
            }}
          >
            <NavigationContainer ref={navigationRef} linking={linking}>
              <NavigationRoot initialRouteName={initialRouteName} />
            </NavigationContainer>
          </SafeAreaProvider>
        </Provider>,
      ),
  )

const stack = () => getRootState()?.routes.map(({ name }) => name)
const shown = () => getActiveRouteName(getRootState())
const press = (testID: string) => fireEvent.click(screen.getByTestId(testID))

test('the screens stay as they are when the theme or the served configuration changes', async () => {
  await open()
  const newsSection = screen.getByTestId('Top Stories')
  act(() => void store.dispatch(setSystemColorScheme('dark')))
  serveOnly({ ffWeatherTrafficMap: false })
  act(() => void store.dispatch(setSystemColorScheme('light')))
  expect(screen.getByTestId('Top Stories')).toBe(newsSection)
})

test('a second press on the News tab tells the lists, a press from another tab does not', async () => {
  const scrollUp = jest.fn()
  registerNewsTabRepressHandler(scrollUp)
  await open()
  press('WatchScreenNavBtn')
  expect(shown()).toBe(SCREENS.WATCH)
  press('NewsfeedScreenNavBtn')
  expect(shown()).toBe('Top Stories')
  expect(scrollUp).not.toHaveBeenCalled()
  press('NewsfeedScreenNavBtn')
  expect(scrollUp).toHaveBeenCalled()
})

test('going to "Main" or to one of its tabs closes what lies above', async () => {
  await open()
  act(() => push(SCREENS.SETTINGS))
  act(() => push(SCREENS.MANAGE_ACCOUNT))
  act(() => navigate(SCREENS.ME, { doLogOut: true }))
  expect([stack(), shown()]).toEqual([[SCREENS.MAIN], SCREENS.ME])

  act(() => push(SCREENS.EXPLORE))
  act(() => navigate(SCREENS.MAIN, { screen: SCREENS.NEWS_FEED, params: { screen: 'Sports' } }))
  expect([stack(), shown()]).toEqual([[SCREENS.MAIN], 'Sports'])
})

test('closing the first screen of all puts "Main" in its place', async () => {
  await open(SCREENS.AUTHENTICATION_START)
  fireEvent.click(screen.getByLabelText('Close'))
  expect(stack()).toEqual([SCREENS.MAIN])
})

test('the served tabs: those without a name or a screen are left out, and the first one shows', async () => {
  const tab = (name: string, screenID = name) => ({ name, screenID, slug: name.toLowerCase() })
  serveOnly({ bottomNavBar: [tab('Chess'), tab('', 'Watch'), tab('Skies', 'Weather'), tab('Me')] })
  await open()
  expect(shown()).toBe(SCREENS.WEATHER)
  expect(screen.getAllByRole('tab').map(({ textContent }) => textContent)).toEqual(['Skies', 'Me'])

  cleanup()
  serveOnly({ bottomNavBar: [tab('Chess')] })
  await open()
  expect(screen.getByTestId('NewsfeedScreenNavBtn')).toBeTruthy()
})
