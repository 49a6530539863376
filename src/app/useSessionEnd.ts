import { useEffect, useEffectEvent } from 'react'
import { showSnackBar, SnackBarVisualVariant, useOwnSnackBar } from '@/components/kit/snackBar'
import { useAppDispatch } from '@/data/hooks'
import { auth0Api } from '@/data/profile'
import { clearReaderData } from '@/data/signIn'
import { SNACKBAR_STRING_OPTIONS } from '@/data/strings'
import { clearUserDetails } from '@/data/user'
import { closeAccountScreens } from '@/navigation'
import { sessionEnd, useIdentity } from '@/platform/identity'

/** When the identity provider has ended the session, signs the reader out of the app, too, and shows a message. */
export function useSessionEnd() {
  const dispatch = useAppDispatch()
  const { user, clearCredentials } = useIdentity()
  const { keep: keepBar, hide: hideBar } = useOwnSnackBar()

  const signOut = useEffectEvent(async () => {
    // Several requests can report the same end of the session. If `user` is null, the reader is already signed out.
    if (user === null) return
    if (user)
      keepBar(
        showSnackBar({
          message: SNACKBAR_STRING_OPTIONS.SIGNED_OUT,
          closeText: SNACKBAR_STRING_OPTIONS.SUCCESS_CLOSE_BUTTON,
          visualVariant: SnackBarVisualVariant.SignInFailure,
        }),
      )
    await clearReaderData({ clearCredentials, dispatch, resetProfileCache: auth0Api.util.resetApiState })
    closeAccountScreens()
    dispatch(clearUserDetails())
  })
  useEffect(() => sessionEnd.onEnd(() => void signOut()), [])

  useEffect(() => {
    if (user) hideBar()
  }, [user, hideBar])
}
