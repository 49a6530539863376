import { useSyncExternalStore } from 'react'
import { TooltipSourceScreenAnalytics } from '@/data/shorts'
import { getRootState, navigationRef, SCREENS } from '@/navigation'
import { getActiveRouteName } from './activeRoute'

const { Newsfeed, StoryDetail } = TooltipSourceScreenAnalytics

/** Which screen in front has the switch of the story shorts in its header. */
function getShortsToggleScreen() {
  const state = getRootState()
  const route = state?.routes[state.index]
  if (!route) return undefined
  if (getActiveRouteName(state) === SCREENS.STORY) return StoryDetail
  if (route.name === SCREENS.SHORTS) return Newsfeed
  const tab = route.name === SCREENS.MAIN ? route.state?.routes[route.state.index ?? 0]?.name : undefined
  return tab === SCREENS.NEWS_FEED ? Newsfeed : undefined
}

const follow = (follower: () => void) => navigationRef.addListener('state', follower)

export const useShortsToggleScreen = () => useSyncExternalStore(follow, getShortsToggleScreen)
