import { selectBottomNavBarConfig } from '@/config'
import { SCREENS } from '@/navigation'
import type { RootState } from '../rootReducer'
import { selectShortsEnabled } from '../settings'

/** Whether the story shorts stand in place of the News tab's sections. A tab that is served under another name keeps them. */
export const selectNewsTabHasShorts = (state: RootState) =>
  selectShortsEnabled(state) &&
  !selectBottomNavBarConfig().some(
    ({ screenID, name }) => screenID === SCREENS.NEWS_FEED && name !== SCREENS.NEWS_FEED,
  )
