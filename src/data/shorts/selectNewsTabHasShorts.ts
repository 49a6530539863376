import { selectBottomNavBarConfig } from '@/config'
import { SCREENS } from '@/navigation'
import type { RootState } from '../rootReducer'
import { selectShortsEnabled } from '../settings'

/**
 * Whether the News tab shows story shorts instead of its sections. A tab that is configured with another name keeps
 * them.
 */
export const selectNewsTabHasShorts = (state: RootState) =>
  selectShortsEnabled(state) &&
  !selectBottomNavBarConfig().some(
    ({ screenID, name }) => screenID === SCREENS.NEWS_FEED && name !== SCREENS.NEWS_FEED,
  )
