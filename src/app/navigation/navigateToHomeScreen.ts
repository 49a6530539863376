import { selectTopNavBar } from '@/config'
import { navigate, SCREENS } from '@/navigation'

/** Closes what lies above the tabs and shows the first section of the news. */
export const navigateToHomeScreen = () =>
  navigate(SCREENS.MAIN, {
    screen: SCREENS.NEWS_FEED,
    params: { screen: selectTopNavBar().sections[0]?.title ?? '' },
  })
