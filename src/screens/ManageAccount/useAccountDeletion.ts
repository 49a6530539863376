import { useErrorBar } from '@/components/account'
import { showSnackBar } from '@/components/kit/snackBar'
import { selectStationDisplayName } from '@/config'
import { useAppDispatch } from '@/data/hooks'
import { auth0Api } from '@/data/profile'
import { deleteAuth0Account } from '@/data/signIn'
import { SNACKBAR_STRING_OPTIONS } from '@/data/strings'
import { closeAccountScreens, navigate, SCREENS } from '@/navigation'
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

const showFailure = () =>
  showSnackBar({
    prefixLabel: SNACKBAR_STRING_OPTIONS.ERROR_LABEL,
    message: SNACKBAR_STRING_OPTIONS.ERROR_LABEL,
    closeText: SNACKBAR_STRING_OPTIONS.TRY_AGAIN_ERROR,
    isAnswer: true,
  })

async function showFarewell() {
  closeAccountScreens()
  navigate(SCREENS.ACCOUNT_DELETED)
}

/** Asks, deletes the account and signs out; tells when the account is still there. */
export function useAccountDeletion() {
  const { user, getCredentials, clearSession, clearCredentials } = useIdentity()
  const dispatch = useAppDispatch()
  const errorBar = useErrorBar(showFailure)

  return async () => {
    errorBar.hide()
    if (!(await askForConsent())) return
    await deleteAuth0Account({
      user,
      getCredentials,
      clearSession,
      clearCredentials,
      dispatch,
      resetProfileCache: auth0Api.util.resetApiState,
      onAccountDeleted: showFarewell,
    }).catch(errorBar.show)
  }
}
