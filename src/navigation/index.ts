export { SCREENS } from './screens'
export type * from './routeParams'
export {
  navigationRef,
  navigate,
  navigateByLink,
  push,
  pushAboveTabs,
  goBack,
  canGoBack,
  getRootState,
} from './navigationRef'
export { closeAccountScreens, rememberScreensAboveTabs } from './closeScreens'
export { useAppNavigation } from './useAppNavigation'
export { useAppRoute } from './useAppRoute'
export { getVisibleScreen, useScreenChange } from './useScreenChange'
export { sectionRouter } from './sectionRouter'
export { connectDeepLinks, followLink, openLink } from './deepLinks'
export { handleCustomWebview, handleWebview } from './webPages'
export { NavigateToWebviewScreen } from './NavigateToWebviewScreen'
export { emitNewsTabRepress, registerNewsTabRepressHandler } from './newsTabRepress'
