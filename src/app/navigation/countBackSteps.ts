import type { NavigationState, PartialState } from '@react-navigation/native'

type State = NavigationState | PartialState<NavigationState>

/** The routes that going back passes through, and the one that shows. Only tabs keep a history of their own. */
function visitedRoutes({ history, routes }: State): State['routes'][number][] {
  if (!history) return routes
  const keys = (history as { key: string }[]).map(({ key }) => key)
  return routes.filter(({ key }) => key !== undefined && keys.includes(key))
}

/** How often the reader can go back before it leads out of the app. */
export function countBackSteps(state: State | undefined): number {
  if (!state) return 0
  const visited = visitedRoutes(state)
  return visited.reduce((steps, route) => steps + countBackSteps(route.state), visited.length - 1)
}
