import { showSnackBar } from './showSnackBar'
import { SNACKBAR_STRING_OPTIONS } from '@/data/strings'
import { linkToNetworkSettings } from '@/platform/systemSettings'

const { ERROR_LABEL, LOADING_ERROR, RETRY_CLOSE_BUTTON, CONNECTION_ERROR, SETTINGS_CLOSE_BUTTON } =
  SNACKBAR_STRING_OPTIONS

/**
 * If there was no response, the connection has failed, and the bar offers the network settings. Otherwise the service
 * has failed, and the bar offers a retry.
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
