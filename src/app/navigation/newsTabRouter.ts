import type { Router, TabNavigationState } from '@react-navigation/native'
import { sectionRouter, type NewsTabParams } from '@/navigation'

type FollowNames = Router<TabNavigationState<NewsTabParams>, never>['getStateForRouteNamesChange']

/**
 * For the sections of the news: one that gets another title keeps its screen, and with it the reader's place and the
 * ads. Its path tells which one it is.
 */
export const newsTabRouter = (router: { getStateForRouteNamesChange: FollowNames }) => ({
  ...sectionRouter(),
  getStateForRouteNamesChange(...[state, options]: Parameters<FollowNames>) {
    const sections = options.routeParamList as NewsTabParams
    const routes = state.routes.map((route) => {
      const name = options.routeNames.find((title) => sections[title]?.path === route.params?.path)
      return name ? { ...route, name, params: sections[name] } : route
    })
    return router.getStateForRouteNamesChange({ ...state, routes }, options)
  },
})
