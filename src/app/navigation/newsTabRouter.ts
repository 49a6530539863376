import type { Router, TabNavigationState } from '@react-navigation/native'
import { sectionRouter, type NewsTabParams } from '@/navigation'

type FollowNames = Router<TabNavigationState<NewsTabParams>, never>['getStateForRouteNamesChange']

/**
 * Router for the sections of the news. Identifies a section by its path, so that a section with a new title keeps its
 * screen, its scroll position and its ads.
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
