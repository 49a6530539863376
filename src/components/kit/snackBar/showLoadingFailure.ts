import { showSnackBar } from './showSnackBar'
import { SNACKBAR_STRING_OPTIONS } from '@/data/strings'
import { linkToNetworkSettings } from '@/platform/systemSettings'

const { ERROR_LABEL, LOADING_ERROR, RETRY_CLOSE_BUTTON, CONNECTION_ERROR, SETTINGS_CLOSE_BUTTON } =
  SNACKBAR_STRING_OPTIONS

/**
 * If there was no response, the connection has failed, and the bar offers the network settings. Otherwise the service
 * has failed, and the bar offers a retry.
 */
export const showLoadingFailure = (hasAnswer: boolean, retry: () => void, onClose?: () => void) =>
  showSnackBar({
    prefixLabel: ERROR_LABEL,
    message: hasAnswer ? LOADING_ERROR : CONNECTION_ERROR,
    closeText: hasAnswer ? RETRY_CLOSE_BUTTON : SETTINGS_CLOSE_BUTTON,
    closeCallback() {
      onClose?.()
      if (hasAnswer) retry()
      else linkToNetworkSettings()
    },
  })
