import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { hideSnackBar, showSnackBar } from '@/components/kit/snackBar'
import { selectStationDisplayName } from '@/config'
import { useAppDispatch } from '@/data/hooks'
import { auth0Api } from '@/data/profile'
import { deleteAuth0Account, onSignOut } from '@/data/signIn'
import { SNACKBAR_STRING_OPTIONS } from '@/data/strings'
import { closeAccountScreens, navigate, SCREENS } from '@/navigation'
import { showAlert } from '@/platform/alert'
import { useIdentity } from '@/platform/identity'

const confirmDeletion = () =>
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
    isActionResult: true,
  })

/**
 * Message about the latest failed deletion. It appears even if the reader has already left the screen, because the
 * account would otherwise seem to be deleted.
 */
let failure: ReturnType<typeof showFailure> | undefined

function hideFailure() {
  if (failure) hideSnackBar(failure)
}

/** Continues after the reader has left the screen. A sign-out ends it for the app, although the request may still run. */
let runningDeletion: Promise<void> | undefined

onSignOut(() => {
  hideFailure()
  runningDeletion = undefined
})

async function showDeletedScreen() {
  closeAccountScreens()
  navigate(SCREENS.ACCOUNT_DELETED)
}

/**
 * Returns a function that asks for confirmation, deletes the account and signs out. A failure shows a message. While a
 * deletion of the account is running, the function only waits for it.
 */
export function useAccountDeletion() {
  const { user, getCredentials, clearSession, clearCredentials } = useIdentity()
  const dispatch = useAppDispatch()
  useFocusEffect(useCallback(() => hideFailure, []))

  return async () => {
    hideFailure()
    if (runningDeletion) return runningDeletion
    if (!(await confirmDeletion())) return
    const deletion = deleteAuth0Account({
      user,
      getCredentials,
      clearSession,
      clearCredentials,
      dispatch,
      resetProfileCache: auth0Api.util.resetApiState,
      onAccountDeleted: showDeletedScreen,
    })
      .catch(() => {
        failure = showFailure()
      })
      .finally(() => {
        if (runningDeletion === deletion) runningDeletion = undefined
      })
    runningDeletion = deletion
    return deletion
  }
}
