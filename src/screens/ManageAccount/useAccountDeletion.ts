import { selectStationDisplayName } from '@/config'
import { useAppDispatch } from '@/data/hooks'
import { auth0Api } from '@/data/profile'
import { deleteAuth0Account } from '@/data/signIn'
import { navigate, SCREENS } from '@/navigation'
import { showAlert } from '@/platform/alert'
import { useIdentity } from '@/platform/identity'

const askForConsent = () =>
  new Promise<boolean>((resolve) =>
    showAlert(
      'Are you sure you want to delete your account?',
      `All your profile and all other personal information will be deleted and inaccessible to other ${selectStationDisplayName()} users anywhere in the app. This cannot be undone. Do you want to continue?`,
      [
        { text: 'Delete Account', style: 'destructive', onPress: () => resolve(true) },
        { text: 'Cancel', style: 'cancel', onPress: () => resolve(false) },
      ],
    ),
  )

/** Above the tabs alone: the deleted account's screens are gone. */
async function showFarewell() {
  navigate(SCREENS.MAIN)
  navigate(SCREENS.ACCOUNT_DELETED)
}

/** Asks, deletes the account and signs out. Rejects when the account is still there. */
export function useAccountDeletion() {
  const { user, getCredentials, clearSession, clearCredentials } = useIdentity()
  const dispatch = useAppDispatch()

  return async () => {
    if (!(await askForConsent())) return
    await deleteAuth0Account({
      user,
      getCredentials,
      clearSession,
      clearCredentials,
      dispatch,
      resetProfileCache: auth0Api.util.resetApiState,
      onAccountDeleted: showFarewell,
    })
  }
}
