import { useEffect, useEffectEvent } from 'react'
import { showSnackBar, SnackBarVisualVariant, useOwnSnackBar } from '@/components/kit/snackBar'
import { useAppDispatch } from '@/data/hooks'
import { auth0Api } from '@/data/profile'
import { forgetReader } from '@/data/signIn'
import { SNACKBAR_STRING_OPTIONS } from '@/data/strings'
import { clearUserDetails } from '@/data/user'
import { closeScreens, SCREENS } from '@/navigation'
import { sessionEnd, useIdentity } from '@/platform/identity'

/** Nobody can do anything there without an account. */
const ACCOUNT_SCREENS = [
  SCREENS.MANAGE_ACCOUNT,
  SCREENS.EDIT_PROFILE,
  SCREENS.NEWSLETTER_PREFERENCES,
  SCREENS.CHANGE_PASSWORD,
  SCREENS.CHANGE_PASSWORD_OPEN_MAIL,
  SCREENS.UPDATE_SCREEN_NAME,
  SCREENS.OPENWEB_TC,
]

/** A reader whose session the identity provider has ended is signed out here too, and can sign in again. */
export function useSessionEnd() {
  const dispatch = useAppDispatch()
  const { user, clearCredentials } = useIdentity()
  const { keep: keepBar, hide: hideBar } = useOwnSnackBar()

  const signOut = useEffectEvent(async () => {
    if (user)
      keepBar(
        showSnackBar({
          message: SNACKBAR_STRING_OPTIONS.SIGNED_OUT,
          closeText: SNACKBAR_STRING_OPTIONS.SUCCESS_CLOSE_BUTTON,
          visualVariant: SnackBarVisualVariant.SignInFailure,
        }),
      )
    await forgetReader({ clearCredentials, dispatch, resetProfileCache: auth0Api.util.resetApiState })
    closeScreens(ACCOUNT_SCREENS)
    dispatch(clearUserDetails())
  })
  useEffect(() => sessionEnd.onEnd(() => void signOut()), [])

  useEffect(() => {
    if (user) hideBar()
  }, [user, hideBar])
}
