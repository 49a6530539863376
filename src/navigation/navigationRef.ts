import {
  CommonActions,
  createNavigationContainerRef,
  StackActions,
  type NavigationAction,
} from '@react-navigation/native'
import type { AppRoutes, Destination } from './routeParams'

/** Lets code outside of the screens navigate. */
export const navigationRef = createNavigationContainerRef<AppRoutes>()

/** Navigation steps requested before the container was ready, oldest first. */
const pendingSteps: (() => void)[] = []

function runPendingSteps() {
  while (navigationRef.isReady() && pendingSteps.length > 0) pendingSteps.shift()?.()
}

/** Runs a navigation step immediately, or as soon as the container is ready. */
export function whenReady(step: () => void) {
  pendingSteps.push(step)
  runPendingSteps()
}

navigationRef.addListener('ready', runPendingSteps)

const dispatchAtRoot = (action: NavigationAction) =>
  whenReady(() => navigationRef.dispatch({ ...action, target: navigationRef.getRootState()?.key }))

/** Navigates from the root navigator, because a news section can have the same name as a tab or screen. */
export const navigate = (...[name, params]: Destination) =>
  dispatchAtRoot(CommonActions.navigate(name, params))

/** Like `navigate`, but the route keeps the path of the link that has opened it. */
export const navigateByLink = (path: string, ...[name, params]: Destination) =>
  dispatchAtRoot({ type: 'NAVIGATE', payload: { name, params, path } })

/** Opens another copy of the route above the current screen, even if the current screen has the same route. */
export const push = (...[name, params]: Destination) =>
  whenReady(() => navigationRef.dispatch(StackActions.push(name, params)))

/** Opens the route above the tabs, even if the current screen is in a stack inside a tab. */
export const pushAboveTabs = (...[name, params]: Destination) =>
  dispatchAtRoot(StackActions.push(name, params))

export const canGoBack = () => navigationRef.isReady() && navigationRef.canGoBack()

export const goBack = () =>
  whenReady(() => {
    if (navigationRef.canGoBack()) navigationRef.goBack()
  })

/** State of the root navigator. Undefined while the container is not ready. */
export const getRootState = () => (navigationRef.isReady() ? navigationRef.getRootState() : undefined)
