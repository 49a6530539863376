import type { Strings } from '@/theme/usEnglishStrings'

export type SnackBarStringKey = keyof Strings['snackBar']

/** Messages and button labels for the snack bar. The values are keys of the `snackBar` strings. */
export const SNACKBAR_STRING_OPTIONS = {
  ERROR_LABEL: 'errorLabel',
  LOADING_ERROR: 'loadingError',
  IMAGE_ERROR: 'imageError',
  TRY_AGAIN_ERROR: 'tryAgainError',
  CONNECTION_ERROR: 'connectionError',
  SETTINGS_CLOSE_BUTTON: 'settingsCloseButton',
  RETRY_CLOSE_BUTTON: 'retryCloseButton',
  SUCCESS_CLOSE_BUTTON: 'successCloseButton',
  EDIT_PROFILE_SUCCESS: 'editProfileSuccess',
  SUCCESS_LABEL: 'successLabel',
  EMAIL_SUCCESS_LABEL: 'emailSuccessLabel',
  SIGN_IN_SUCCESSFUL: 'signInSuccessful',
  SIGN_IN_FAILED: 'signInFailed',
  SIGNED_OUT: 'signedOut',
} as const satisfies Record<string, SnackBarStringKey>
