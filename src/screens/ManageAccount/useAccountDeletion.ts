import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { hideSnackBar, showSnackBar } from '@/components/kit/snackBar'
import { selectStationDisplayName } from '@/config'
import { useAppDispatch } from '@/data/hooks'
import { auth0Api } from '@/data/profile'
import { deleteAuth0Account } from '@/data/signIn'
import { SNACKBAR_STRING_OPTIONS } from '@/data/strings'
import { closeAccountScreens, navigate, SCREENS } from '@/navigation'
import { showAlert } from '@/platform/alert'
import { sessionEnd, useIdentity } from '@/platform/identity'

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

/** Ids of deleted accounts. If another request to delete the same account fails, no error message is shown. */
const deletedIds = new Set<string | undefined>()

async function showDeletedScreen() {
  closeAccountScreens()
  navigate(SCREENS.ACCOUNT_DELETED)
}

/** Returns a function that asks for confirmation, deletes the account and signs out. A failure shows a message. */
export function useAccountDeletion() {
  const { user, getCredentials, clearSession, clearCredentials } = useIdentity()
  const dispatch = useAppDispatch()
  useFocusEffect(useCallback(() => hideFailure, []))

  return async () => {
    hideFailure()
    // After a deletion, the reader can sign up again and get the same id. Show error messages for the new account, too.
    deletedIds.delete(user?.sub)
    if (!(await confirmDeletion())) return
    // If the reader's session ends during the request, another message already explains the failure.
    let isExplained = false
    const stopListening = sessionEnd.onEnd(() => {
      isExplained = true
    })
    await deleteAuth0Account({
      user,
      getCredentials,
      clearSession,
      clearCredentials,
      dispatch,
      resetProfileCache: auth0Api.util.resetApiState,
      onAccountDeleted() {
        deletedIds.add(user?.sub)
        hideFailure()
        return showDeletedScreen()
      },
    })
      .catch(() => {
        if (!isExplained && !deletedIds.has(user?.sub)) failure = showFailure()
      })
      .finally(stopListening)
  }
}
