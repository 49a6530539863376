import type { NavigationState, PartialState } from '@react-navigation/native'
import { NAV_BOTTOM_HEIGHT } from '@/components/kit/navBottomHeight'
import { SCREENS } from '@/navigation'

const SNACK_BAR_GAP = 11

/** Above the tab bar, also on the screens without one, but for these. */
const SCREENS_WITH_LOW_SNACK_BAR: (string | undefined)[] = [SCREENS.SETTINGS, SCREENS.DEBUG_SETTINGS]

export function getSnackBarBottomMarginForScreen(bottomInset: number, routeName?: string): number {
  const margin = SNACK_BAR_GAP + bottomInset
  return SCREENS_WITH_LOW_SNACK_BAR.includes(routeName) ? margin : NAV_BOTTOM_HEIGHT() + margin
}

/** The name of the innermost route that the reader sees. */
export function getActiveRouteName(
  state: NavigationState | PartialState<NavigationState> | undefined,
): string {
  const route = state?.index === undefined ? undefined : state.routes[state.index]
  if (!route) return ''
  return route.state ? getActiveRouteName(route.state) : route.name
}
