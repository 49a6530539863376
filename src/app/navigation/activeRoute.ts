import type { NavigationState, PartialState } from '@react-navigation/native'
import { NAV_BOTTOM_HEIGHT } from '@/components/kit/navBottomHeight'
import { SCREENS } from '@/navigation'

const SNACK_BAR_GAP = 11

/**
 * Screens that show the snack bar near the lower edge. All other screens leave room for the tab bar below the snack
 * bar, even if they have no tab bar.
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
