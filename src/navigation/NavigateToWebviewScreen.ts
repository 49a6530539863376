/*
 * Opens a web page through the caller's navigation object, with only its address as a param.
 */
import { SCREENS } from './screens'
import type { useAppNavigation } from './useAppNavigation'

export const NavigateToWebviewScreen = (navigation: ReturnType<typeof useAppNavigation>, uri: string) =>
  navigation.navigate(SCREENS.WEB_VIEW, { uri })
