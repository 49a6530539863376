import type { NavigationAction, Router, StackNavigationState } from '@react-navigation/native'
import { SCREENS, type RootStackParams } from '@/navigation'

const TABS: string[] = [SCREENS.NEWS_FEED, SCREENS.WATCH, SCREENS.WEATHER, SCREENS.ME, SCREENS.VIDEO_SHORTS]

type State = StackNavigationState<RootStackParams>
type Target = { name: string; params?: object; pop?: boolean }

/**
 * Keeps a single "Main" route at the bottom of the root stack. Navigating to "Main" or to one of its tabs closes all
 * other screens, even the one that the app has started with. By default, the navigation library would open a second
 * "Main" with its own lists and players.
 */
export const rootRouter = <Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<typeof original> => ({
  getStateForAction(state, action, options) {
    if (action.type !== 'NAVIGATE') return original.getStateForAction(state, action, options)
    let target = action.payload as Target
    if (TABS.includes(target.name) && !(state.routeNames as string[]).includes(target.name)) {
      target = { name: SCREENS.MAIN, params: { screen: target.name, params: target.params } }
    }
    if (target.name !== SCREENS.MAIN)
      return original.getStateForAction(state, { ...action, payload: target }, options)
    const payload = { ...target, pop: true }
    const next = original.getStateForAction(state, { ...action, payload }, options)
    return next && ({ ...next, index: 0, routes: next.routes.slice(-1) } as State)
  },
})
