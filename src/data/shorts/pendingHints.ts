import { selectBottomNavBarConfig, selectFfShowVideoShortsTab } from '@/config'
import { SCREENS } from '@/navigation'
import { selectHasUrgentAlerts } from '../alerts'
import type { RootState } from '../rootReducer'
import {
  selectShortsEnabled,
  selectStoryShortsOnboardingSeen,
  selectVideoShortsBottomNavTooltipSeen,
} from '../settings'

export const selectIsIntroductionPending = (state: RootState) =>
  selectShortsEnabled(state) && !selectStoryShortsOnboardingSeen(state)

/** Whether the tooltip at the tab of the video shorts may still be shown. Urgent alerts take its place. */
export const selectIsVideoShortsHintPending = (state: RootState) =>
  selectFfShowVideoShortsTab() &&
  selectBottomNavBarConfig().some(({ screenID }) => screenID === SCREENS.VIDEO_SHORTS) &&
  !selectVideoShortsBottomNavTooltipSeen(state) &&
  !selectHasUrgentAlerts(state)
