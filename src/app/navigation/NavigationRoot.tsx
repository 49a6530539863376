import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useEffect } from 'react'
import { selectFfWeatherTrafficMap, useFlag } from '@/config'
import { useAppSelector } from '@/data/hooks'
import { selectAppBackground } from '@/data/theme'
import { SCREENS, type RootStackParams } from '@/navigation'
import { preloadScreens } from './lazyScreen'
import { NavigatorBottomTab } from './NavigatorBottomTab'
import { rootRouter } from './rootRouter'
import { mapRoutes, routes, type Route } from './routes'
import { useScreenOptions } from './useScreenOptions'

const Stack = createNativeStackNavigator<RootStackParams>()

type RouteName = keyof RootStackParams
export type InitialRouteName =
  typeof SCREENS.WIDGET_ONBOARDING | typeof SCREENS.AUTHENTICATION_START | typeof SCREENS.MAIN

/** The tabs and every screen that opens above them. */
export function NavigationRoot({ initialRouteName }: { initialRouteName: InitialRouteName }) {
  const hasMaps = useFlag(selectFfWeatherTrafficMap)
  const backgroundColor = useAppSelector(selectAppBackground)
  const getScreenOptions = useScreenOptions()
  useEffect(preloadScreens, [])
  const shownRoutes = Object.entries({ ...routes, ...(hasMaps && mapRoutes) }) as [RouteName, Route][]

  return (
    <Stack.Navigator
      UNSTABLE_router={rootRouter}
      initialRouteName={initialRouteName}
      screenOptions={{ contentStyle: { backgroundColor } }}
    >
      <Stack.Screen name={SCREENS.MAIN} component={NavigatorBottomTab} options={{ headerShown: false }} />
      {shownRoutes.map(([name, { component, header, initialParams, animation }]) => (
        <Stack.Screen
          key={name}
          name={name}
          component={component}
          initialParams={initialParams}
          options={{
            ...(header ? getScreenOptions(header) : { header: () => null }),
            ...(animation && { animation }),
          }}
        />
      ))}
    </Stack.Navigator>
  )
}
