/*
 * Derives from the navigation state which analytics source, if any, belongs to the shorts switch
 * now in front.
 */
import { useSyncExternalStore } from 'react'
import { TooltipSourceScreenAnalytics } from '@/data/shorts'
import { getRootState, SCREENS } from '@/navigation'
import { getActiveRouteName } from './activeRoute'
import { followNavigation, getCurrentTabName } from './useCurrentTab'

const { Newsfeed, StoryDetail } = TooltipSourceScreenAnalytics

/** Which screen in front has the switch of the story shorts in its header. */
function getShortsToggleScreen() {
  const state = getRootState()
  const route = state?.routes[state.index]
  if (!route) return undefined
  if (getActiveRouteName(state) === SCREENS.STORY) return StoryDetail
  if (route.name === SCREENS.SHORTS) return Newsfeed
  // The check for `MAIN` is needed because `getCurrentTabName` still returns `NEWS_FEED` while
  // another screen covers the tabs.
  return route.name === SCREENS.MAIN && getCurrentTabName() === SCREENS.NEWS_FEED ? Newsfeed : undefined
}

export const useShortsToggleScreen = () => useSyncExternalStore(followNavigation, getShortsToggleScreen)
