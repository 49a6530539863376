/*
 * Shows the snack bar for a failed load and returns the result of `showSnackBar`, which
 * `useErrorBar` keeps.
 */
import { showSnackBar } from '@/components/kit/snackBar'
import { SNACKBAR_STRING_OPTIONS } from '@/data/strings'

export const showErrorBar = () =>
  showSnackBar({
    prefixLabel: SNACKBAR_STRING_OPTIONS.ERROR_LABEL,
    message: SNACKBAR_STRING_OPTIONS.LOADING_ERROR,
    closeText: SNACKBAR_STRING_OPTIONS.TRY_AGAIN_ERROR,
    isActionResult: true,
  })
