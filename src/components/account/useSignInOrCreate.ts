import { setLoginBottomSheetVisible } from '@/data/app'
import { selectBaseUrl } from '@/data/config'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { AuthenticationProvider, reportAuthSuccess, type ActionSource } from '@/data/loginAnalytics'
import { isAuthLoginUserCancellation, loginWithAuth0 } from '@/data/signIn'
import { setLoginActionSource } from '@/data/user'
import { useIdentity } from '@/platform/identity'
import { showSignInFailureSnackbar } from './login/signInSnackBars'

/**
 * Returns the press handler for "Sign In or Create Account". It opens the sheet with all sign-in methods if
 * `opensSheet` is true, and otherwise the sign-in page.
 */
export function useSignInOrCreate(actionSource: ActionSource, opensSheet: boolean) {
  const { user, authorize } = useIdentity()
  const dispatch = useAppDispatch()
  const baseUrl = useAppSelector(selectBaseUrl)

  return async () => {
    if (opensSheet) {
      dispatch(setLoginActionSource(actionSource))
      dispatch(setLoginBottomSheetVisible(true))
      return
    }
    try {
      await loginWithAuth0({ authorize, userEmail: user?.email })
    } catch (error) {
      if (!isAuthLoginUserCancellation(error)) showSignInFailureSnackbar()
      return
    }
    void reportAuthSuccess({ authenticationProvider: AuthenticationProvider.email, actionSource, baseUrl })
  }
}
