import { useSyncExternalStore } from 'react'
import { useHidePrompts, usePromptTurns } from '@/components/kit/prompts'
import { ShortsTooltip } from '@/components/shorts/tooltips'
import { TooltipSourceScreenAnalytics } from '@/data/shorts'
import { getRootState, SCREENS } from '@/navigation'
import { openAlerts } from '@/platform/alert'
import { getActiveRouteName } from './activeRoute'
import { subscribeToNavigation, getCurrentTabName } from './useCurrentTab'

const getScreen = () => getActiveRouteName(getRootState())

/** Analytics name of the visible screen. Undefined if its header has no switch for the story shorts. */
function getToggleScreen() {
  if (getScreen() === SCREENS.STORY) return TooltipSourceScreenAnalytics.StoryDetail
  const state = getRootState()
  const name = state?.routes[state.index]?.name
  const isNews =
    name === SCREENS.SHORTS || (name === SCREENS.MAIN && getCurrentTabName() === SCREENS.NEWS_FEED)
  return isNews ? TooltipSourceScreenAnalytics.Newsfeed : undefined
}

/** Makes sure that prompts appear one at a time, and renders the only prompt that does not belong to a screen. */
export function Prompts() {
  useHidePrompts(useSyncExternalStore(openAlerts.onChange, openAlerts.isAny))
  usePromptTurns(useSyncExternalStore(subscribeToNavigation, getScreen))
  return <ShortsTooltip sourceScreen={useSyncExternalStore(subscribeToNavigation, getToggleScreen)} />
}
