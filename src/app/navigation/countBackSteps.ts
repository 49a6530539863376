import type { NavigationState, PartialState } from '@react-navigation/native'

type State = NavigationState | PartialState<NavigationState>

/** The visible route and those behind it: all routes of a stack, or the `history` of a tab navigator. */
function visitedRoutes({ history, routes }: State): State['routes'][number][] {
  if (!history) return routes
  const keys = (history as { key: string }[]).map(({ key }) => key)
  return routes.filter(({ key }) => key !== undefined && keys.includes(key))
}

/** How many times the reader can go back before leaving the app. */
export function countBackSteps(state: State | undefined): number {
  if (!state) return 0
  const visited = visitedRoutes(state)
  return visited.reduce((steps, route) => steps + countBackSteps(route.state), visited.length - 1)
}
