/*
 * Renders the real root navigator with fake flags, a fake display scale and two replaceable
 * screens, then drives it by button presses, navigation calls and store changes. The checks read
 * the navigation state through `navigationRef` or look for elements on the page. The store and the
 * navigation reference are shared by the tests, while the flags are reset before each one. A test
 * that changes a setting in the store can therefore affect the tests after it.
 */
import { NavigationContainer } from '@react-navigation/native'
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react'
import { Text } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { selectLoginBottomSheetVisible, setLoginBottomSheetVisible } from '@/data/app'
import { setShortsEnabledImmediate } from '@/data/settings'
import { store } from '@/data/store'
import { setSystemColorScheme } from '@/data/theme'
import {
  canGoBack,
  getRootState,
  goBack,
  navigate,
  navigationRef,
  push,
  registerNewsTabRepressHandler,
  SCREENS,
} from '@/navigation'
import { serveOnly } from '@/platform/flags/fakeFlags'
import { simulator } from '@/platform/simulator.web'
import { handleBaseUrl } from '../deepLinks/specialCases'
import { getActiveRouteName } from './activeRoute'
import { linking } from './linking'
import { NavigationRoot } from './NavigationRoot'
import { getCurrentTabName } from './useCurrentTab'

jest.mock('@/platform/flags', () => jest.requireActual('@/platform/flags/fakeFlags'))
/**
 * Jest moves `jest.mock` calls above the imports and lets their factories use outside variables
 * only if the names start with "mock". The hook reads the value at each render, so a test can
 * change it later.
 */
let mockSize = 'small'
jest.mock('@/platform/displayScale', () => ({ useDisplayScale: () => mockSize }))

/**
 * Called at each render of the screen, so a test can switch between failing and succeeding while
 * the screen is open.
 */
const mockPolicies = jest.fn()
jest.mock('@/screens/CopyrightPolicyLinks', () => ({ __esModule: true, default: () => mockPolicies() }))
const mockLoadLoginSheet = jest.fn()
// The factory runs when the sheet is first imported. If it throws, Jest stores no module, and the
// next import runs it again.
jest.mock('@/components/account/login', () => mockLoadLoginSheet())

beforeEach(() => {
  serveOnly()
  global.fetch = () => new Promise(() => {})
})

/**
 * The asynchronous `act` lets effects and resolved promises finish before the test continues.
 */
const open = () =>
  act(
    async () =>
      void render(
        <Provider store={store}>
          <SafeAreaProvider>
            <NavigationContainer ref={navigationRef} linking={linking}>
              <NavigationRoot initialRouteName={SCREENS.MAIN} />
            </NavigationContainer>
          </SafeAreaProvider>
        </Provider>,
      ),
  )

/**
 * Lists only the root routes, while `shown` follows the active route down into the tabs: with the
 * news open, the stack is just "Main" and the shown route is "Top Stories".
 */
const stack = () => getRootState()?.routes.map(({ name }) => name)
const shown = () => getActiveRouteName(getRootState())
/** Finds a tab's button. The icon inside the button has the same test id. */
const tab = (name: string) => screen.getAllByTestId(`${name}ScreenNavBtn`)[0]
const press = (name: string) => act(async () => void fireEvent.click(tab(name)!))

test('the screens stay mounted when the theme or the remote configuration changes', async () => {
  await open()
  const newsSection = screen.getByTestId('Top Stories')
  act(() => void store.dispatch(setSystemColorScheme('dark')))
  // Without this flag the root navigator loses its map routes, but the navigator itself has to
  // stay mounted.
  act(() => serveOnly({ ffWeatherTrafficMap: false }))
  act(() => void store.dispatch(setSystemColorScheme('light')))
  // `toBe` compares the element itself, so a remounted but identical tab would fail.
  expect(screen.getByTestId('Top Stories')).toBe(newsSection)
})

test('a change of the text size remounts all screens, and the reader stays on the same screen', async () => {
  await open()
  await press('Watch')
  await act(async () => navigate(SCREENS.MAIN, { screen: SCREENS.NEWS_FEED, params: { screen: 'Sports' } }))
  await act(async () => push(SCREENS.SETTINGS))
  const newsTab = tab('Newsfeed')
  mockSize = 'large'
  // Changing the variable doesn't render anything. The theme change causes the render that reads
  // the new size, which is the navigator's key.
  await act(async () => void store.dispatch(setSystemColorScheme('dark')))
  expect(tab('Newsfeed')).not.toBe(newsTab)
  expect(stack()).toEqual([SCREENS.MAIN, SCREENS.SETTINGS])
  await act(async () => goBack())
  // The section inside the News tab must survive the remount too, not only the root stack.
  expect(shown()).toBe('Sports')
})

test('a sign-in sheet that fails to load closes, and can be opened again', async () => {
  mockLoadLoginSheet
    .mockImplementationOnce(() => {
      throw new Error('offline')
    })
    .mockReturnValue({ __esModule: true, default: () => <Text>Agree & Join</Text> })
  await open()
  await act(async () => void store.dispatch(setLoginBottomSheetVisible(true)))
  // The failure component has set the flag back to false; without that, setting it to true again
  // would change nothing and the sheet couldn't reopen.
  expect(selectLoginBottomSheetVisible(store.getState())).toBe(false)
  await act(async () => void store.dispatch(setLoginBottomSheetVisible(true)))
  screen.getByText('Agree & Join')
  // The store outlives this test, so the sheet is closed for the tests that follow.
  act(() => void store.dispatch(setLoginBottomSheetVisible(false)))
})

test('pressing the open News tab notifies the lists, but a press from another tab does not', async () => {
  const scrollUp = jest.fn()
  registerNewsTabRepressHandler(scrollUp)
  await open()
  await press('Watch')
  expect(shown()).toBe('Live')
  await press('Newsfeed')
  expect(shown()).toBe('Top Stories')
  // The button notes whether it was selected before it navigates, so arriving from "Watch" doesn't
  // count as pressing the open tab.
  expect(scrollUp).not.toHaveBeenCalled()
  await press('Newsfeed')
  expect(scrollUp).toHaveBeenCalled()
})

test('navigating to "Main" or to one of its tabs closes the screens above', async () => {
  await open()
  await act(async () => push(SCREENS.SETTINGS))
  await act(async () => push(SCREENS.MANAGE_ACCOUNT))
  // Two screens cover the tabs here, and both must go, leaving "Main" as the only root route.
  await act(async () => navigate(SCREENS.ME, { doLogOut: true }))
  expect([stack(), shown()]).toEqual([[SCREENS.MAIN], SCREENS.ME])

  await act(async () => push(SCREENS.EXPLORE))
  await act(async () => navigate(SCREENS.MAIN, { screen: SCREENS.NEWS_FEED, params: { screen: 'Sports' } }))
  expect([stack(), shown()]).toEqual([[SCREENS.MAIN], 'Sports'])
})

test('a tab opens even if a section of the news has the same name', async () => {
  const sections = [SCREENS.WEATHER, SCREENS.ME].map((title) => ({
    title,
    path: `/news/${title}`,
    section: title,
  }))
  serveOnly({ topNavBar: { sections } })
  await open()
  for (const name of [SCREENS.WEATHER, SCREENS.ME] as const) {
    // Opens the news again before each tab, so that the same-named section is a possible target
    // each time.
    await act(async () => navigate(SCREENS.NEWS_FEED))
    await act(async () => navigate(name))
    // `shown` would return the same name for the section and the tab, so the test asks for the
    // tab.
    expect(getCurrentTabName()).toBe(name)
  }
})

test('the News tab switches between shorts and lists from any of their screens', async () => {
  const show = (inShorts: boolean) =>
    act(async () => void store.dispatch(setShortsEnabledImmediate(inShorts)))
  await open()
  await act(async () => navigate(SCREENS.MAIN, { screen: SCREENS.NEWS_FEED, params: { screen: 'Sports' } }))
  await show(true)
  expect(shown()).toBe(SCREENS.SHORTS)
  await act(async () => push(SCREENS.STORY, { uuid: 'ferries' }))
  await show(false)
  expect(shown()).toBe('Top Stories')
  // The story must be removed from the history, not just hidden behind the lists.
  expect(canGoBack()).toBe(false)
})

test('when the station removes the switch, the lists replace the shorts, but not an open story', async () => {
  serveOnly({ ffEnableShortsToggle: true })
  await open()
  await act(async () => void store.dispatch(setShortsEnabledImmediate(true)))
  await act(async () => push(SCREENS.STORY, { uuid: 'ferries' }))
  // Unlike the reader's own switch in the previous test, a configuration change must not close
  // what is being read. The lists appear after going back.
  await act(async () => serveOnly({ ffEnableShortsToggle: false }))
  expect(shown()).toBe(SCREENS.STORY)
  await act(async () => goBack())
  expect(shown()).toBe('Top Stories')
})

test('a link to the news closes a story that covers the shorts', async () => {
  await open()
  await act(async () => void store.dispatch(setShortsEnabledImmediate(true)))
  await act(async () => push(SCREENS.STORY, { uuid: 'ferries' }))
  // "/" is not a complete URL, so parsing it fails and falls back to the path "/", which counts as
  // the home page.
  await act(async () => void handleBaseUrl('/'))
  expect(shown()).toBe(SCREENS.SHORTS)
  // Also turns the shorts off in the shared store; the next test expects "Top Stories" after going
  // back.
  await act(async () => void store.dispatch(setShortsEnabledImmediate(false)))
  expect(shown()).toBe('Top Stories')
})

test('a screen that fails to render is reported, and the reader can retry or go back', async () => {
  // React logs render errors to the console, which would clutter the test output.
  jest.spyOn(console, 'error').mockImplementation(() => {})
  // Throws on each call, because React may render a failed component again before it gives up.
  mockPolicies.mockImplementation(() => {
    throw new Error('No policies')
  })
  const pressText = (text: string) => act(async () => void fireEvent.click(screen.getByText(text)))
  await open()
  await act(async () => push(SCREENS.SETTINGS_COPYRIGHT_POLICY))
  // The array must match in length too, so the error has to be reported exactly once.
  expect(simulator.lists.errors).toMatchObject([{ message: 'No policies' }])
  await pressText('Go back')
  expect(shown()).toBe('Top Stories')

  await act(async () => push(SCREENS.SETTINGS_COPYRIGHT_POLICY))
  // Replaces the throwing implementation while the error message is visible, so the retry
  // succeeds.
  mockPolicies.mockReturnValue('All policies')
  await pressText('Try again')
  screen.getByText('All policies')
})

test.each([
  [SCREENS.HELP_SUPPORT, 'Back'],
  [SCREENS.WATCH_SCHEDULE, 'Close'],
])('on "%s" without a screen behind it, "%s" opens the main screen', async (name, button) => {
  await open()
  // Makes this screen the only route, as there is then nothing to go back to.
  await act(async () => navigationRef.resetRoot({ routes: [{ name }] }))
  await act(async () => void fireEvent.click(screen.getByLabelText(button)))
  expect(stack()).toEqual([SCREENS.MAIN])
})

test('skips served tabs without a name or a screen, and opens the first of the others', async () => {
  const tab = (name: string, screenID = name) => ({ name, screenID, slug: name.toLowerCase() })
  // "Chess" names no existing screen and the second tab has an empty name, so "Skies" is the first
  // usable one and opens the weather.
  serveOnly({ bottomNavBar: [tab('Chess'), tab('', 'Watch'), tab('Skies', 'Weather'), tab('Me')] })
  await open()
  expect(shown()).toBe(SCREENS.WEATHER)
  expect(screen.getAllByRole('tab').map(({ textContent }) => textContent)).toEqual(['Skies', 'Me'])

  // Unmounts the first app before the next one is rendered with the same `navigationRef`.
  cleanup()
  serveOnly({ bottomNavBar: [tab('Chess')] })
  await open()
  expect(tab('Newsfeed')).toBeTruthy()
})
