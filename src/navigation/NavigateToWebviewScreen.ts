import { SCREENS } from './screens'
import type { useAppNavigation } from './useAppNavigation'

/** Opens a web page inside the app. */
export const NavigateToWebviewScreen = (navigation: ReturnType<typeof useAppNavigation>, uri: string) =>
  navigation.navigate(SCREENS.WEB_VIEW, { uri })
