import type { NavigationState, PartialState } from '@react-navigation/native'
import { NAV_BOTTOM_HEIGHT } from '@/components/kit/navBottomHeight'
import { SCREENS } from '@/navigation'

const SNACK_BAR_GAP = 11

/**
 * Screens with the snack bar near the lower edge. On all other screens, the snack bar leaves room for the tab bar, even
 * if the screen has none.
 */
const SCREENS_WITH_LOW_SNACK_BAR: (string | undefined)[] = [SCREENS.SETTINGS, SCREENS.DEBUG_SETTINGS]

export function getSnackBarBottomMarginForScreen(bottomInset: number, routeName?: string): number {
  const margin = SNACK_BAR_GAP + bottomInset
  return SCREENS_WITH_LOW_SNACK_BAR.includes(routeName) ? margin : NAV_BOTTOM_HEIGHT() + margin
}

/** Name of the innermost visible route. */
export function getActiveRouteName(
  state: NavigationState | PartialState<NavigationState> | undefined,
): string {
  const route = state?.index === undefined ? undefined : state.routes[state.index]
  if (!route) return ''
  return route.state ? getActiveRouteName(route.state) : route.name
}
