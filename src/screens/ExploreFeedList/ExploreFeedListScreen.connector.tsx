import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import {
  selectExploreNativeAdInterval,
  selectExploreNativeAdStartOffset,
  selectPropertyConfigId,
  useFlag,
} from '@/config'
import { useAdUnit } from '@/data/ads'
import { useAppSelector } from '@/data/hooks'
import { selectExploreFeedListTheme } from '@/data/theme'
import { SCREENS, useAppRoute } from '@/navigation'
import { crashReporter } from '@/platform/crashReporter'
import { Events4, getAnalytics4, Screens, Screens4 } from '@/services/analytics'
import { ExploreFeedListScreen } from './ExploreFeedListScreen'

function logScreenView() {
  crashReporter().log(Screens.ExploreFeedList)
  void getAnalytics4().logEvent(
    Events4.ScreenView,
    {
      station: selectPropertyConfigId(),
      screen: SCREENS.EXPLORE_FEED_LIST,
      screen_type: SCREENS.EXPLORE_FEED_LIST,
    },
    { screen_name: Screens4.explore },
  )
}

export function ConnectedExploreFeedListScreen() {
  const { sectionInfo } = useAppRoute<typeof SCREENS.EXPLORE_FEED_LIST>().params
  useFocusEffect(useCallback(() => logScreenView(), []))

  return (
    <ExploreFeedListScreen
      sectionInfo={sectionInfo}
      adUnit={useAdUnit({ path: sectionInfo.url || '/' })}
      nativeAdInterval={useFlag(selectExploreNativeAdInterval)}
      nativeAdStartOffset={useFlag(selectExploreNativeAdStartOffset)}
      theme={useAppSelector(selectExploreFeedListTheme)}
    />
  )
}
