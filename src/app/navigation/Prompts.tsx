import { useSyncExternalStore } from 'react'
import { useCoverPrompts, usePromptTurns } from '@/components/kit/prompts'
import { ShortsTooltip } from '@/components/shorts/tooltips'
import { getRootState, SCREENS } from '@/navigation'
import { openAlerts } from '@/platform/alert'
import { getActiveRouteName } from './activeRoute'
import { followNavigation, getCurrentTabName } from './useCurrentTab'

const getScreen = () => getActiveRouteName(getRootState())

/** The switch of the story shorts stands in the header; on a story, its hint would cover the title. */
function isBelowShortsToggle() {
  const state = getRootState()
  const name = state?.routes[state.index]?.name
  if (getScreen() === SCREENS.STORY) return false
  return name === SCREENS.SHORTS || (name === SCREENS.MAIN && getCurrentTabName() === SCREENS.NEWS_FEED)
}

/** Sees to it that questions and hints come one at a time, and shows the one that no screen owns. */
export function Prompts() {
  useCoverPrompts(useSyncExternalStore(openAlerts.onChange, openAlerts.isAny))
  usePromptTurns(useSyncExternalStore(followNavigation, getScreen))
  return <ShortsTooltip isInPlace={useSyncExternalStore(followNavigation, isBelowShortsToggle)} />
}
