/*
 * Checks which navigation changes `useScreenChange` reports to a component outside the navigators.
 * `Layer` listens through the shared `navigationRef` while a test navigates or changes the list of
 * tabs, and the `onChange` mock shows whether that counted as a change.
 */
import {
  createNavigatorFactory,
  NavigationContainer,
  StackRouter,
  TabRouter,
  useNavigationBuilder,
} from '@react-navigation/native'
import { act, render } from '@testing-library/react'
import type { ReactNode } from 'react'
import { getRootState, navigate, navigationRef, push, SCREENS, useScreenChange } from '.'

/** Minimal stack and tab navigators. They render only the visible screen. */
function BareStack({ children }: { children: ReactNode }) {
  // Rendering the focused route mounts the tabs inside Main. Otherwise Main would have no nested
  // state to test.
  const { NavigationContent, state, descriptors } = useNavigationBuilder(StackRouter, { children })
  return <NavigationContent>{descriptors[state.routes[state.index]!.key]!.render()}</NavigationContent>
}
function BareTabs({ children }: { children: ReactNode }) {
  const { NavigationContent, state, descriptors } = useNavigationBuilder(TabRouter, { children })
  return <NavigationContent>{descriptors[state.routes[state.index]!.key]!.render()}</NavigationContent>
}
const Stack = createNavigatorFactory(BareStack)()
const Tabs = createNavigatorFactory(BareTabs)()
const Empty = () => null

/**
 * All tests share this mock, so earlier calls must be cleared before a test can expect none.
 */
const onChange = jest.fn()
beforeEach(() => onChange.mockClear())

function Layer() {
  useScreenChange(true, onChange)
  return null
}

const App = ({ tabs }: { tabs: string[] }) => (
  <>
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name={SCREENS.MAIN}>
          {() => (
            <Tabs.Navigator>
              {tabs.map((name) => (
                <Tabs.Screen key={name} name={name} component={Empty} />
              ))}
            </Tabs.Navigator>
          )}
        </Stack.Screen>
        <Stack.Screen name={SCREENS.SETTINGS} component={Empty} />
      </Stack.Navigator>
    </NavigationContainer>
    <Layer />
  </>
)

/**
 * Weather comes first and is therefore the open tab at the start, on which the third case below
 * relies.
 */
const tabs = [SCREENS.WEATHER, SCREENS.WATCH, SCREENS.ME]

// In the third case the visible screen keeps its key. Only the params of Main change, from
// undefined to an object that names the tab.
it.each([
  ['a screen that opens', () => push(SCREENS.SETTINGS)],
  ['another tab', () => navigate(SCREENS.MAIN, { screen: SCREENS.WATCH })],
  ['a link to the tab that is already open', () => navigate(SCREENS.MAIN, { screen: SCREENS.WEATHER })],
])('a layer above the app is notified of %s', (_, go) => {
  render(<App tabs={tabs} />)
  // Mounting alone must not notify, or the check after `go` would prove nothing.
  expect(onChange).not.toHaveBeenCalled()
  act(go)
  expect(onChange).toHaveBeenCalled()
})

it('a layer above the app is not notified when the station removes a tab', () => {
  const { rerender } = render(<App tabs={tabs} />)
  // Removes Me, which is not the visible tab, so the visible screen and the params of Main stay
  // the same.
  rerender(<App tabs={tabs.slice(0, 2)} />)
  // Proves that the removal has reached the navigation state, so the missing call isn't due to a
  // missing change.
  expect(getRootState()?.routes[0]?.state?.routes).toHaveLength(2)
  expect(onChange).not.toHaveBeenCalled()
})
