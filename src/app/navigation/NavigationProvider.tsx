/*
 * Connects the navigation container to the rest of the app. State changes flow out of the
 * container to the back button and, if the visible route is a different one, to the snack bar's
 * margin in the store. Route requests from the platform flow in and become navigation. The margin
 * depends on both the bottom inset and the active route, so a change of either one recalculates
 * it.
 */
import { NavigationContainer, type NavigationState } from '@react-navigation/native'
import { useEffect, useRef } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useAppDispatch } from '@/data/hooks'
import { setSnackbarBottomMargin } from '@/data/snackBar'
import {
  getCurrentLocationInLocalStorage,
  setCurrentStoredLocationAction,
  useWeatherRefresh,
} from '@/data/weather'
import { getRootState, goBack, navigate, navigationRef, type Destination } from '@/navigation'
import { backButton } from '@/platform/backButton'
import { onRouteRequest } from '@/platform/routeRequests'
import { getActiveRouteName, getSnackBarBottomMarginForScreen } from './activeRoute'
import { countBackSteps } from './countBackSteps'
import { linking } from './linking'
import { NavigationRoot, type InitialRouteName } from './NavigationRoot'

const updateBackSteps = () => backButton.setScreens(countBackSteps(getRootState()), goBack)

/** Contains all screens. Updates the snack bar's margin and the back button when the visible screen changes. */
export function NavigationProvider({ initialRouteName }: { initialRouteName: InitialRouteName }) {
  const dispatch = useAppDispatch()
  const { bottom } = useSafeAreaInsets()
  // A ref, because a new route name needs no render; the inset effect reads the latest name from
  // it.
  const activeRouteName = useRef(getActiveRouteName(getRootState()))

  useEffect(() => {
    dispatch(setSnackbarBottomMargin(getSnackBarBottomMarginForScreen(bottom, activeRouteName.current)))
  }, [dispatch, bottom])

  useEffect(() => {
    getCurrentLocationInLocalStorage().then(
      (location) => dispatch(setCurrentStoredLocationAction(location)),
      () => {}, // If reading fails, the location in the store does not change.
    )
  }, [dispatch])
  useWeatherRefresh()

  // The effect returns the result of `onRouteRequest`, which React calls as the clean-up on
  // unmount.
  useEffect(() => onRouteRequest(({ name, params }) => navigate(...([name, params] as Destination))), [])

  const handleStateChange = (state: NavigationState | undefined) => {
    // Must come before the early return: pushing a second screen of the same name adds a step back
    // without changing the active route name.
    updateBackSteps()
    const routeName = getActiveRouteName(state)
    if (routeName === activeRouteName.current) return
    activeRouteName.current = routeName
    dispatch(setSnackbarBottomMargin(getSnackBarBottomMarginForScreen(bottom, routeName)))
  }

  // `onStateChange` doesn't report the initial state, so `onReady` sets the back steps for the
  // first screen.
  return (
    <NavigationContainer
      ref={navigationRef}
      linking={linking}
      documentTitle={{ enabled: false }}
      onReady={updateBackSteps}
      onStateChange={handleStateChange}
    >
      <NavigationRoot initialRouteName={initialRouteName} />
    </NavigationContainer>
  )
}
