import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render } from '@testing-library/react'
import { getAnalytics4, useAnalyticsScreenView } from '.'

jest.mock('@/platform/flags', () => jest.requireActual('@/platform/flags/fakeFlags'))

test('a screen logs its view at each focus, not at each render', async () => {
  const logEvent = jest.spyOn(getAnalytics4(), 'logEvent').mockResolvedValue()
  let title = 'Storm'
  function Story() {
    useAnalyticsScreenView('Story', title, '/storm')
    return null
  }
  const Stack = createNativeStackNavigator<{ Story: { render: number } | undefined; Other: undefined }>()
  const ref = createNavigationContainerRef<{ Story: { render: number } | undefined; Other: undefined }>()
  render(
    <NavigationContainer ref={ref}>
      <Stack.Navigator>
        <Stack.Screen name="Story" component={Story} />
        <Stack.Screen name="Other">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  )
  expect(logEvent.mock.calls).toEqual([
    [
      'screen_view',
      { station: 'KPAL', screen_type: 'Story', screen: 'Story' },
      { screen_name: 'Storm', screen_class: '/storm' },
    ],
  ])

  await act(async () => ref.setParams({ render: 2 }))
  expect(logEvent).toHaveBeenCalledTimes(1)
  title = 'Storm passes'
  await act(async () => ref.setParams({ render: 3 }))
  expect(logEvent).toHaveBeenCalledTimes(2)
  await act(async () => ref.navigate('Other'))
  expect(logEvent).toHaveBeenCalledTimes(2)
  await act(async () => ref.goBack())
  expect(logEvent).toHaveBeenCalledTimes(3)
})
