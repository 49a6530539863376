import { showSnackBar, useOwnSnackBar } from '@/components/kit/snackBar'
import { SNACKBAR_STRING_OPTIONS } from '@/data/strings'
import { useAppNavigation } from '@/navigation'
import { sendResetEmail } from './sendResetEmail'

/**
 * Returns a function that sends the e-mail again and then shows a success message, if the screen is still open. The
 * function rejects if sending fails.
 */
export function useResendEmail(email: string | undefined) {
  const navigation = useAppNavigation()
  const ownBar = useOwnSnackBar()

  return async () => {
    await sendResetEmail(email)
    if (!navigation.isFocused()) return
    ownBar.keep(
      showSnackBar({
        prefixLabel: SNACKBAR_STRING_OPTIONS.SUCCESS_LABEL,
        message: SNACKBAR_STRING_OPTIONS.EMAIL_SUCCESS_LABEL,
        closeText: SNACKBAR_STRING_OPTIONS.SUCCESS_CLOSE_BUTTON,
        isSuccessMessage: true,
        isActionResult: true,
      }),
    )
  }
}
