/*
 * Removes the account screens from the root stack with a single reset, which `whenReady` holds
 * back until the container is ready.
 */
import { CommonActions } from '@react-navigation/native'
import { navigationRef, whenReady } from './navigationRef'
import { SCREENS } from './screens'

const ACCOUNT_SCREENS: string[] = [
  SCREENS.MANAGE_ACCOUNT,
  SCREENS.EDIT_PROFILE,
  SCREENS.NEWSLETTER_PREFERENCES,
  SCREENS.CHANGE_PASSWORD,
  SCREENS.CHANGE_PASSWORD_OPEN_MAIL,
  SCREENS.UPDATE_SCREEN_NAME,
  SCREENS.OPENWEB_TC,
]

/** Closes all screens that are useless without an account, even those below other screens. */
export const closeAccountScreens = () =>
  whenReady(() => {
    const state = navigationRef.getRootState()!
    const routes = state.routes.filter(({ name }) => !ACCOUNT_SCREENS.includes(name))
    // The last remaining route gets the focus: two remaining routes give index 1.
    const reset = CommonActions.reset({ ...state, routes, index: routes.length - 1 })
    // The target makes the root navigator handle the reset, even if a nested one has the focus.
    navigationRef.dispatch({ ...reset, target: state.key })
  })
