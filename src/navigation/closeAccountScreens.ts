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

/** Closes the screens on which nobody can do anything without an account, also those that lie below others. */
export const closeAccountScreens = () =>
  whenReady(() => {
    const state = navigationRef.getRootState()!
    const routes = state.routes.filter(({ name }) => !ACCOUNT_SCREENS.includes(name))
    const reset = CommonActions.reset({ ...state, routes, index: routes.length - 1 })
    navigationRef.dispatch({ ...reset, target: state.key })
  })
