/*
 * Checks when the screen view hook sends an event, by rendering it inside a real native stack,
 * through `renderHook` alone, and in a component with no navigator around it. The tests read one
 * shared spy on `logEvent`, which is emptied before each test so that counts start at zero. The
 * module variable `title` feeds the `Story` component, so a test changes the content by assigning
 * it and then causing a render.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render, renderHook } from '@testing-library/react'
import { getAnalytics4, useAnalyticsScreenView } from '.'

jest.mock('@/platform/flags', () => jest.requireActual('@/platform/flags/fakeFlags'))

type Routes = { Story: { render: number } | undefined; Other: undefined }

const logEvent = jest.spyOn(getAnalytics4(), 'logEvent').mockResolvedValue()
beforeEach(() => logEvent.mockClear())

let title: string
function Story({ isOnce }: { isOnce: boolean }) {
  useAnalyticsScreenView(
    title ? { screen_type: 'Story', screen_name: title, screen_class: '/storm' } : undefined,
    { isOnce },
  )
  return null
}

test.each([
  ['at each focus', false, 3],
  ['once for the same content', true, 2],
])('a screen logs its view %s, not at each render', async (_, isOnce, viewsAfterReturn) => {
  const Stack = createNativeStackNavigator<Routes>()
  const ref = createNavigationContainerRef<Routes>()
  title = 'Storm'
  render(
    <NavigationContainer ref={ref}>
      <Stack.Navigator>
        <Stack.Screen name="Story">{() => <Story isOnce={isOnce} />}</Stack.Screen>
        <Stack.Screen name="Other">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  )
  expect(logEvent.mock.calls).toEqual([
    [
      'screen_view',
      { station: 'KPAL', screen_type: 'Story', screen: 'Story', screen_name: 'Storm' },
      { screen_class: '/storm' },
    ],
  ])

  // New route params render the screen again, but the view serializes to the same string, so the
  // hook's effect does not run again.
  await act(async () => ref.setParams({ render: 2 }))
  expect(logEvent).toHaveBeenCalledTimes(1)
  title = 'Storm passes'
  await act(async () => ref.setParams({ render: 3 }))
  expect(logEvent).toHaveBeenCalledTimes(2)
  await act(async () => ref.navigate('Other'))
  expect(logEvent).toHaveBeenCalledTimes(2)
  // The blur has reset the hook's flag, so this focus runs its handler again. With `isOnce` false
  // that makes the third event; with true the content equals the last one logged, and the count
  // stays at 2.
  await act(async () => ref.goBack())
  expect(logEvent).toHaveBeenCalledTimes(viewsAfterReturn)
})

test('a view that belongs to no station is sent without one', () => {
  const page = { screen_type: 'WebView', screen: 'https://maps.example/' }
  // Null, unlike undefined, does not trigger the default station, and spreading it adds no key.
  renderHook(() => useAnalyticsScreenView({ ...page, station: null }))
  expect(logEvent.mock.calls).toEqual([['screen_view', page, { screen_class: undefined }]])
})

test('outside of a route, a view is logged as soon as it is defined', () => {
  // An empty title makes the view undefined, so the effect returns early.
  title = ''
  const { rerender } = render(<Story isOnce={false} />)
  expect(logEvent).not.toHaveBeenCalled()
  title = 'Storm'
  rerender(<Story isOnce={false} />)
  expect(logEvent).toHaveBeenCalledTimes(1)
})
