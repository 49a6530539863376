import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useMemo } from 'react'
import {
  selectAdNetworkBaseUrl,
  selectBaseSiteUrl,
  selectPropertyConfigId,
  selectPropertyConfigLocationZip,
  selectTeaserNativeAdInterval,
  selectTeaserNativeAdStartOffset,
} from '@/config'
import { useAdUnit } from '@/data/ads'
import { selectMedia2Url } from '@/data/config'
import type { RebuildOptions } from '@/data/feeds'
import { useAppSelector } from '@/data/hooks'
import { selectAdStrings, selectFeedScreenStrings, selectTeaserCardStrings } from '@/data/strings'
import {
  selectFeedSectionTitleThemeConfig,
  selectFeedThemeConfig,
  selectTeaserNewsFeedThemeConfig,
} from '@/data/theme'
import { SCREENS, useAppRoute } from '@/navigation'
import { Events4, getAnalytics4, Screens4 } from '@/services/analytics'
import { TagScreen } from './TagScreen'
import { createAdUnitPath, getTopicSection } from './topicSection'
import { useOpenTopicTeaser } from './useOpenTopicTeaser'

const logScreenView = (title: string) =>
  void getAnalytics4().logEvent(
    Events4.ScreenView,
    {
      station: selectPropertyConfigId(),
      screen_type: SCREENS.TAG,
      screen: `${selectPropertyConfigLocationZip()} Topic ${title} ${Screens4.feedlistLong}`,
    },
    { screen_class: `/topic/${title}` },
  )

export function ConnectedTagScreen() {
  const { title = '' } = useAppRoute<typeof SCREENS.TAG>().params.sectionConfig
  const nativeAdInterval = useAppSelector(selectTeaserNativeAdInterval)
  const nativeAdStartOffset = useAppSelector(selectTeaserNativeAdStartOffset)
  const feed = useMemo<RebuildOptions>(
    () => ({
      sectionConfig: getTopicSection(title),
      nativeAdInterval,
      nativeAdStartOffset,
      ffNativeUiAds: false,
    }),
    [title, nativeAdInterval, nativeAdStartOffset],
  )
  useFocusEffect(useCallback(() => logScreenView(title), [title]))

  const adUnit = useAdUnit({ path: createAdUnitPath(title) })
  const media2Url = useAppSelector(selectMedia2Url)
  const advertisementStrings = useAppSelector(selectAdStrings)
  const teaserCardStrings = useAppSelector(selectTeaserCardStrings)
  const teaserCardTheme = useAppSelector(selectTeaserNewsFeedThemeConfig)
  const feedSectionTitleTheme = useAppSelector(selectFeedSectionTitleThemeConfig)
  const onPress = useOpenTopicTeaser(feed.sectionConfig)
  const itemSettings = useMemo(
    () => ({
      feedTitle: title,
      sectionSlug: feed.sectionConfig.section,
      screen: SCREENS.TAG,
      station: selectPropertyConfigId(),
      suppressLargeCards: true,
      adNetworkBaseUrl: selectAdNetworkBaseUrl(),
      baseUrl: selectBaseSiteUrl() ?? '',
      onPress,
      adUnit,
      media2Url,
      advertisementStrings,
      teaserCardStrings,
      teaserCardTheme,
      feedSectionTitleTheme,
    }),
    [
      title,
      feed,
      onPress,
      adUnit,
      media2Url,
      advertisementStrings,
      teaserCardStrings,
      teaserCardTheme,
      feedSectionTitleTheme,
    ],
  )

  return (
    <TagScreen
      title={title}
      feed={feed}
      itemSettings={itemSettings}
      strings={useAppSelector(selectFeedScreenStrings)}
      theme={useAppSelector(selectFeedThemeConfig)}
    />
  )
}
