/*
 * Shows the two snack bars that can end a sign-in attempt, one for success and one for failure.
 * Both dismiss themselves and share the same close label; only the failure bar has a visual
 * variant of its own.
 */
import { SnackBarVisualVariant, showSnackBar } from '@/components/kit/snackBar'
import { SNACKBAR_STRING_OPTIONS } from '@/data/strings'

export const showSignInSuccessSnackbar = () =>
  showSnackBar({
    message: SNACKBAR_STRING_OPTIONS.SIGN_IN_SUCCESSFUL,
    closeText: SNACKBAR_STRING_OPTIONS.SUCCESS_CLOSE_BUTTON,
    isSuccessMessage: true,
    shouldAutoDismiss: true,
    isActionResult: true,
  })

export const showSignInFailureSnackbar = () =>
  showSnackBar({
    message: SNACKBAR_STRING_OPTIONS.SIGN_IN_FAILED,
    closeText: SNACKBAR_STRING_OPTIONS.SUCCESS_CLOSE_BUTTON,
    visualVariant: SnackBarVisualVariant.SignInFailure,
    shouldAutoDismiss: true,
    isActionResult: true,
  })
