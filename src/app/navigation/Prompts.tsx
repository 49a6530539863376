import { useSyncExternalStore } from 'react'
import { useCoverPrompts, usePromptTurns } from '@/components/kit/prompts'
import { ShortsTooltip } from '@/components/shorts/tooltips'
import { TooltipSourceScreenAnalytics } from '@/data/shorts'
import { getRootState, SCREENS } from '@/navigation'
import { openAlerts } from '@/platform/alert'
import { getActiveRouteName } from './activeRoute'
import { followNavigation, getCurrentTabName } from './useCurrentTab'

const getScreen = () => getActiveRouteName(getRootState())

/** What the reader sees below the switch of the story shorts; none where the header has no switch. */
function getToggleScreen() {
  if (getScreen() === SCREENS.STORY) return TooltipSourceScreenAnalytics.StoryDetail
  const state = getRootState()
  const name = state?.routes[state.index]?.name
  const isNews =
    name === SCREENS.SHORTS || (name === SCREENS.MAIN && getCurrentTabName() === SCREENS.NEWS_FEED)
  return isNews ? TooltipSourceScreenAnalytics.Newsfeed : undefined
}

/** Sees to it that questions and hints come one at a time, and shows the one that no screen owns. */
export function Prompts() {
  useCoverPrompts(useSyncExternalStore(openAlerts.onChange, openAlerts.isAny))
  usePromptTurns(useSyncExternalStore(followNavigation, getScreen))
  return <ShortsTooltip sourceScreen={useSyncExternalStore(followNavigation, getToggleScreen)} />
}
