/*
 * Runs the navigation functions against a real container with a bare stack, and reads the result
 * from the root state. Steps requested while no container is mounted stay in a queue that the
 * whole module shares, and the next render runs them.
 */
import {
  createNavigatorFactory,
  NavigationContainer,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native'
import { act, render } from '@testing-library/react'
import type { ReactNode } from 'react'
import { canGoBack, getRootState, goBack, navigate, navigateByLink, navigationRef, push, SCREENS } from '.'

/** Stack navigator that keeps its state, but renders no screens. */
function BareStack({ children }: { children: ReactNode }) {
  const { NavigationContent } = useNavigationBuilder(StackRouter, { children })
  return <NavigationContent>{null}</NavigationContent>
}

const Stack = createNavigatorFactory(BareStack)()
const Empty = () => null

const App = () => (
  <NavigationContainer ref={navigationRef}>
    <Stack.Navigator>
      <Stack.Screen name={SCREENS.MAIN} component={Empty} />
      <Stack.Screen name={SCREENS.STORY} component={Empty} />
      <Stack.Screen name={SCREENS.SETTINGS} component={Empty} />
    </Stack.Navigator>
  </NavigationContainer>
)

/**
 * Lists stories by uuid and other routes by name, so that copies of the story screen can be told
 * apart.
 */
const stories = () =>
  getRootState()?.routes.map(({ name, params }) => (params as { uuid?: string })?.uuid ?? name)

test('navigation steps wait for the container and then run in order; later ones run immediately', () => {
  navigate(SCREENS.STORY, { uuid: 'first' })
  push(SCREENS.STORY, { uuid: 'second' })
  push(SCREENS.SETTINGS)
  goBack()
  expect(getRootState()).toBeUndefined()
  expect(canGoBack()).toBe(false)

  const { unmount } = render(<App />)
  // `goBack` has closed only Settings, the last screen pushed. Had it run before the pushes,
  // Settings would still be here.
  expect(stories()).toEqual(['Main', 'first', 'second'])

  act(() => goBack())
  expect(stories()).toEqual(['Main', 'first'])

  // Without a container the ref is no longer ready, so the next push waits again. The new
  // container starts from Main, without the earlier stories.
  unmount()
  push(SCREENS.STORY, { uuid: 'third' })
  render(<App />)
  expect(stories()).toEqual(['Main', 'third'])
})

test('a screen that was opened by a link has the path of the link', () => {
  render(<App />)
  act(() => navigateByLink('/storm', SCREENS.STORY, { uuid: 'storm' }))
  expect(navigationRef.getCurrentRoute()).toMatchObject({ path: '/storm', params: { uuid: 'storm' } })
})
