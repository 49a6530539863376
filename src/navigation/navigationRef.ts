import {
  CommonActions,
  createNavigationContainerRef,
  StackActions,
  type NavigationAction,
} from '@react-navigation/native'
import type { AppRoutes, Destination } from './routeParams'

/** The mounted navigation container: the way to navigate from outside a screen. */
export const navigationRef = createNavigationContainerRef<AppRoutes>()

/** Steps asked for before the container was ready, oldest first. */
const waiting: (() => void)[] = []

function takeWaitingSteps() {
  while (navigationRef.isReady() && waiting.length > 0) waiting.shift()?.()
}

/** Takes a step at once, or as soon as there is a container. */
export function whenReady(step: () => void) {
  waiting.push(step)
  takeWaitingSteps()
}

navigationRef.addListener('ready', takeWaitingSteps)

const dispatchAtRoot = (action: NavigationAction) =>
  whenReady(() => navigationRef.dispatch({ ...action, target: navigationRef.getRootState()?.key }))

/** A section of the news may have the name of a tab or of another screen, and is not meant. */
export const navigate = (...[name, params]: Destination) =>
  dispatchAtRoot(CommonActions.navigate(name, params))

/** The route keeps the path of the link that has opened it. */
export const navigateByLink = (path: string, ...[name, params]: Destination) =>
  dispatchAtRoot({ type: 'NAVIGATE', payload: { name, params, path } })

/** Opens a new copy of the route on top, also when it is the one shown. */
export const push = (...[name, params]: Destination) =>
  whenReady(() => navigationRef.dispatch(StackActions.push(name, params)))

/** Opens the route above the tabs, also from a stack that lies in one of them. */
export const pushAboveTabs = (...[name, params]: Destination) =>
  dispatchAtRoot(StackActions.push(name, params))

export const canGoBack = () => navigationRef.isReady() && navigationRef.canGoBack()

export const goBack = () =>
  whenReady(() => {
    if (navigationRef.canGoBack()) navigationRef.goBack()
  })

/** The navigation state from the root down, or nothing while no container is ready. */
export const getRootState = () => (navigationRef.isReady() ? navigationRef.getRootState() : undefined)
