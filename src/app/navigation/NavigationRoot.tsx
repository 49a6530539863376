import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useEffect } from 'react'
import { View } from 'react-native'
import { showErrorBar } from '@/components/account/showErrorBar'
import { Covered } from '@/components/kit/Covered'
import { selectFfWeatherTrafficMap } from '@/config'
import { selectLoginBottomSheetVisible, setLoginBottomSheetVisible } from '@/data/app'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { selectAppBackground } from '@/data/theme'
import { SCREENS, useScreenChange, type RootStackParams } from '@/navigation'
import { useDisplayScale } from '@/platform/displayScale'
import { lazyScreen, preloadScreens } from './lazyScreen'
import { NavigatorBottomTab } from './NavigatorBottomTab'
import { Prompts } from './Prompts'
import { rootRouter } from './rootRouter'
import { mapRoutes, routes, type Route } from './routes'
import { layoutAboveSystemBar, screenLayout } from './screenLayout'
import { useScreenOptions } from './useScreenOptions'

/**
 * Rendered when the sign-in sheet fails to load. Closes the sheet, so that the reader stays on the same screen and can
 * open the sheet again.
 */
function LoginSheetFailure() {
  const dispatch = useAppDispatch()
  useEffect(() => {
    showErrorBar()
    dispatch(setLoginBottomSheetVisible(false))
  }, [dispatch])
  return null
}

const LoginSheet = lazyScreen(() => import('@/components/account/login'), LoginSheetFailure)

const Stack = createNativeStackNavigator<RootStackParams>()

type RouteName = keyof RootStackParams
export type InitialRouteName =
  typeof SCREENS.WIDGET_ONBOARDING | typeof SCREENS.AUTHENTICATION_START | typeof SCREENS.MAIN

/** The tabs, all screens that can cover them, and the sign-in sheet on top. */
export function NavigationRoot({ initialRouteName }: { initialRouteName: InitialRouteName }) {
  const hasMaps = useAppSelector(selectFfWeatherTrafficMap)
  const backgroundColor = useAppSelector(selectAppBackground)
  const dispatch = useAppDispatch()
  const isSheetOpen = useAppSelector(selectLoginBottomSheetVisible)
  useScreenChange(isSheetOpen, () => dispatch(setLoginBottomSheetVisible(false)))
  const getScreenOptions = useScreenOptions()
  useEffect(preloadScreens, [])
  const shownRoutes = Object.entries({ ...routes, ...(hasMaps && mapRoutes) }) as [RouteName, Route][]

  return (
    <>
      <Covered isCovered={isSheetOpen} className="flex-1">
        <Stack.Navigator
          // After a change of the system's text or display size, React Native keeps the old size of existing texts and
          // cuts them off. A new key remounts all screens.
          key={useDisplayScale()}
          UNSTABLE_router={rootRouter}
          initialRouteName={initialRouteName}
          screenLayout={screenLayout}
          screenOptions={{ contentStyle: { backgroundColor } }}
        >
          <Stack.Screen name={SCREENS.MAIN} component={NavigatorBottomTab} options={{ headerShown: false }} />
          {shownRoutes.map(([name, { component, header, isEdgeToEdge, initialParams, animation }]) => (
            <Stack.Screen
              key={name}
              name={name}
              component={component}
              initialParams={initialParams}
              layout={isEdgeToEdge ? screenLayout : layoutAboveSystemBar}
              options={{
                ...(header ? getScreenOptions(header) : { header: () => null }),
                ...(animation && { animation }),
              }}
            />
          ))}
        </Stack.Navigator>
        <Prompts />
      </Covered>
      {isSheetOpen && (
        <View className="absolute inset-0" pointerEvents="box-none">
          <LoginSheet />
        </View>
      )}
    </>
  )
}
