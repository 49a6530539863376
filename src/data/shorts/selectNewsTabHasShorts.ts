import { selectBottomNavBarConfig } from '@/config'
import { SCREENS } from '@/navigation'
import type { RootState } from '../rootReducer'
import { selectShortsEnabled } from '../settings'

/**
 * Whether the News tab shows story shorts instead of its sections. If the station gives the tab another name, the tab
 * always shows its sections.
 */
export const selectNewsTabHasShorts = (state: RootState) =>
  selectShortsEnabled(state) &&
  !selectBottomNavBarConfig().some(
    ({ screenID, name }) => screenID === SCREENS.NEWS_FEED && name !== SCREENS.NEWS_FEED,
  )
