import { selectBottomNavBarConfig, selectFfShowVideoShortsTab } from '@/config'
import { SCREENS } from '@/navigation'
import { selectHasUrgentAlerts } from '../alerts'
import type { RootState } from '../rootReducer'
import {
  selectShortsEnabled,
  selectStoryShortsOnboardingSeen,
  selectVideoShortsBottomNavTooltipSeen,
} from '../settings'

/** The introduction to the story shorts can still come. */
export const selectIsIntroductionAhead = (state: RootState) =>
  selectShortsEnabled(state) && !selectStoryShortsOnboardingSeen(state)

/** The hint at the tab of the video shorts can still come. It can't while urgent alerts stand in its place. */
export const selectIsVideoShortsHintAhead = (state: RootState) =>
  selectFfShowVideoShortsTab() &&
  selectBottomNavBarConfig().some(({ screenID }) => screenID === SCREENS.VIDEO_SHORTS) &&
  !selectVideoShortsBottomNavTooltipSeen(state) &&
  !selectHasUrgentAlerts(state)
