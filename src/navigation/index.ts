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
export { closeAccountScreens } from './closeAccountScreens'
export { useAppNavigation } from './useAppNavigation'
export { useAppRoute } from './useAppRoute'
export { useScreenChange } from './useScreenChange'
export { sectionRouter } from './sectionRouter'
export { connectDeepLinks, openLink } from './deepLinks'
export { handleCustomWebview, handleWebview } from './webPages'
export { NavigateToWebviewScreen } from './NavigateToWebviewScreen'
export { emitNewsTabRepress, registerNewsTabRepressHandler } from './newsTabRepress'
