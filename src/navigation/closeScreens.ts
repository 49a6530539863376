import { CommonActions, type NavigationState, type PartialState } from '@react-navigation/native'
import { getRootState, navigationRef, whenReady } from './navigationRef'
import { SCREENS } from './screens'

type State = NavigationState | PartialState<NavigationState>
type Route = State['routes'][number]

const ACCOUNT_SCREENS: string[] = [
  SCREENS.MANAGE_ACCOUNT,
  SCREENS.EDIT_PROFILE,
  SCREENS.NEWSLETTER_PREFERENCES,
  SCREENS.CHANGE_PASSWORD,
  SCREENS.CHANGE_PASSWORD_OPEN_MAIL,
  SCREENS.UPDATE_SCREEN_NAME,
  SCREENS.OPENWEB_TC,
]

function removeRoutes(state: State, isClosed: (route: Route) => boolean): State {
  const routes = state.routes
    .filter((route) => !isClosed(route))
    .map((route) => (route.state ? { ...route, state: removeRoutes(route.state, isClosed) } : route))
  return { ...state, routes, index: Math.min(state.index ?? 0, routes.length - 1) } as State
}

/** Closes screens, even those below other screens or inside a tab. */
const closeScreens = (isClosed: (route: Route) => boolean) =>
  whenReady(() => {
    const state = navigationRef.getRootState()!
    navigationRef.dispatch({ ...CommonActions.reset(removeRoutes(state, isClosed)), target: state.key })
  })

/** Closes all screens that are useless without an account. */
export const closeAccountScreens = () => closeScreens(({ name }) => ACCOUNT_SCREENS.includes(name))

/**
 * Screens with forms or with a step of a sign-in. They must not close while the reader is in another app, and neither
 * must the screens below them, to which they return.
 */
const KEPT_SCREENS: string[] = [...ACCOUNT_SCREENS, SCREENS.AUTHENTICATION_START, SCREENS.WIDGET_ONBOARDING]

/**
 * Returns the screens that cover the tabs, or that cover the first screen of a tab. Skips `KEPT_SCREENS`, and a web page
 * that is visible, because the reader may be filling in a form there.
 */
function findScreensAboveTabs({ type, routes }: State): Route[] {
  const insideTabs = routes.flatMap(({ state }) => (state ? findScreensAboveTabs(state) : []))
  if (type !== 'stack') return insideTabs
  const lastKept = routes.findLastIndex(({ name }) => KEPT_SCREENS.includes(name))
  const isWebPageVisible = routes.at(-1)?.name === SCREENS.WEB_VIEW
  return [...insideTabs, ...routes.slice(Math.max(lastKept, 0) + 1, isWebPageVisible ? -1 : undefined)]
}

/**
 * Remembers which screens cover the tabs now, such as stories. Returns a function that closes them later, even if other
 * screens have opened above them since.
 */
export function rememberScreensAboveTabs() {
  const state = getRootState()
  const keys = state ? findScreensAboveTabs(state).map(({ key }) => key) : []
  return () => {
    if (keys.length > 0) closeScreens(({ key }) => keys.includes(key))
  }
}
