/*
 * Supplies the story list of an Explore section with its data. The section comes from the route's
 * parameters, while ad spacing and theme come from the store, and the screen view is logged here
 * so that the screen itself only has to render.
 */
import { selectExploreNativeAdInterval, selectExploreNativeAdStartOffset } from '@/config'
import { useAdUnit } from '@/data/ads'
import { useAppSelector } from '@/data/hooks'
import { selectExploreFeedListTheme } from '@/data/theme'
import { SCREENS, useAppRoute } from '@/navigation'
import { Screens, Screens4, useAnalyticsScreenView } from '@/services/analytics'
import { ExploreFeedListScreen } from './ExploreFeedListScreen'

export function ConnectedExploreFeedListScreen() {
  const { sectionInfo } = useAppRoute<typeof SCREENS.EXPLORE_FEED_LIST>().params
  useAnalyticsScreenView(
    { screen_type: SCREENS.EXPLORE_FEED_LIST, screen_name: Screens4.explore },
    { logLine: Screens.ExploreFeedList },
  )

  // A section with a missing or empty URL gets the ad unit of "/".
  return (
    <ExploreFeedListScreen
      sectionInfo={sectionInfo}
      adUnit={useAdUnit({ path: sectionInfo.url || '/' })}
      nativeAdInterval={useAppSelector(selectExploreNativeAdInterval)}
      nativeAdStartOffset={useAppSelector(selectExploreNativeAdStartOffset)}
      theme={useAppSelector(selectExploreFeedListTheme)}
    />
  )
}
