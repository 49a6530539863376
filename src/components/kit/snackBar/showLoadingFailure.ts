import { showSnackBar } from './showSnackBar'
import { SNACKBAR_STRING_OPTIONS } from '@/data/strings'
import { linkToNetworkSettings } from '@/platform/systemSettings'

const { ERROR_LABEL, LOADING_ERROR, RETRY_CLOSE_BUTTON, CONNECTION_ERROR, SETTINGS_CLOSE_BUTTON } =
  SNACKBAR_STRING_OPTIONS

/**
 * Shows an error in the snack bar. Its button calls `retry`, or opens the network settings if there was no response.
 */
export const showLoadingFailure = (hasResponse: boolean, retry: () => void, onClose?: () => void) =>
  showSnackBar({
    prefixLabel: ERROR_LABEL,
    message: hasResponse ? LOADING_ERROR : CONNECTION_ERROR,
    closeText: hasResponse ? RETRY_CLOSE_BUTTON : SETTINGS_CLOSE_BUTTON,
    closeCallback() {
      onClose?.()
      if (hasResponse) retry()
      else linkToNetworkSettings()
    },
  })
