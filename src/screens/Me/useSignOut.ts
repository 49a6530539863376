import { useEffect, useEffectEvent } from 'react'
import { useErrorBar } from '@/components/account'
import { useAppDispatch } from '@/data/hooks'
import { auth0Api } from '@/data/profile'
import { isAuthLoginUserCancellation, logoutWithAuth0 } from '@/data/signIn'
import { clearUserDetails } from '@/data/user'
import { useAppNavigation, useAppRoute, type SCREENS } from '@/navigation'
import { useIdentity } from '@/platform/identity'

/**
 * Returns a function that signs the reader out. Also signs the reader out when the Me tab opens with the parameter
 * `doLogOut`.
 */
export function useSignOut(): () => Promise<void> {
  const { clearSession, clearCredentials } = useIdentity()
  const dispatch = useAppDispatch()
  const navigation = useAppNavigation()
  const errorBar = useErrorBar()
  const isSignOutRequested = useAppRoute<typeof SCREENS.ME>().params?.doLogOut

  const signOut = async () => {
    const { resetApiState: resetProfileCache } = auth0Api.util
    try {
      await logoutWithAuth0({ clearSession, clearCredentials, dispatch, resetProfileCache })
      dispatch(clearUserDetails())
    } catch (error) {
      // A reader who has closed the sign-out page needs no error message.
      if (!isAuthLoginUserCancellation(error)) throw error
    }
  }

  const signOutOnRequest = useEffectEvent(() => {
    navigation.setParams({ doLogOut: false })
    errorBar.hide()
    signOut().catch(errorBar.show)
  })
  useEffect(() => {
    if (isSignOutRequested) signOutOnRequest()
  }, [isSignOutRequested])

  return signOut
}
