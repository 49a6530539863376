import { useEffect, useEffectEvent } from 'react'
import { useErrorBar } from '@/components/account'
import { useAppDispatch } from '@/data/hooks'
import { auth0Api } from '@/data/profile'
import { isAuthLoginUserCancellation, logoutWithAuth0 } from '@/data/signIn'
import { clearUserDetails } from '@/data/user'
import { useAppNavigation, useAppRoute, type SCREENS } from '@/navigation'
import { useIdentity } from '@/platform/identity'

/** Gives what signs the reader out, and does so when another screen has asked for it on the way here. */
export function useSignOut(): () => Promise<void> {
  const { clearSession, clearCredentials } = useIdentity()
  const dispatch = useAppDispatch()
  const navigation = useAppNavigation()
  const errorBar = useErrorBar()
  const isWanted = useAppRoute<typeof SCREENS.ME>().params?.doLogOut

  const signOut = async () => {
    const { resetApiState: resetProfileCache } = auth0Api.util
    try {
      await logoutWithAuth0({ clearSession, clearCredentials, dispatch, resetProfileCache })
      dispatch(clearUserDetails())
    } catch (error) {
      // Who closes the sign-out page knows what came of it.
      if (!isAuthLoginUserCancellation(error)) throw error
    }
  }

  const signOutAsAsked = useEffectEvent(() => {
    navigation.setParams({ doLogOut: false })
    errorBar.hide()
    signOut().catch(errorBar.show)
  })
  useEffect(() => {
    if (isWanted) signOutAsAsked()
  }, [isWanted])

  return signOut
}
