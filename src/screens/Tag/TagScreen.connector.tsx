/*
 * Prepares the screen of one topic from the title in its route. The title determines the feed's
 * section, the ad unit, the analytics names and the action for a pressed teaser. The feed
 * description and item settings then go to `TagScreen`, which passes them on to the list that
 * loads the stories.
 */
import { useMemo } from 'react'
import { useFeedItemSettings } from '@/components/feed'
import {
  selectPropertyConfigLocationZip,
  selectTeaserNativeAdInterval,
  selectTeaserNativeAdStartOffset,
} from '@/config'
import { useAdUnit } from '@/data/ads'
import type { RebuildOptions } from '@/data/feeds'
import { useAppSelector } from '@/data/hooks'
import { selectFeedScreenStrings } from '@/data/strings'
import { selectFeedThemeConfig } from '@/data/theme'
import { SCREENS, useAppRoute } from '@/navigation'
import { Screens4, useAnalyticsScreenView } from '@/services/analytics'
import { TagScreen } from './TagScreen'
import { createAdUnitPath, getTopicSection } from './topicSection'
import { useOpenTopicTeaser } from './useOpenTopicTeaser'

export function ConnectedTagScreen() {
  const { title = '' } = useAppRoute<typeof SCREENS.TAG>().params.sectionConfig
  const nativeAdInterval = useAppSelector(selectTeaserNativeAdInterval)
  const nativeAdStartOffset = useAppSelector(selectTeaserNativeAdStartOffset)
  // Memoized so that the feed and its `sectionConfig` keep their identity between renders. The
  // press handler and the list both receive this same section, so they agree on the topic.
  const feed = useMemo<RebuildOptions>(
    () => ({
      sectionConfig: getTopicSection(title),
      nativeAdInterval,
      nativeAdStartOffset,
      ffNativeUiAds: false,
    }),
    [title, nativeAdInterval, nativeAdStartOffset],
  )
  // The title is inserted as it is: 'Weather' gives '/topic/Weather'. A route without a title
  // gives '/topic/'.
  useAnalyticsScreenView({
    screen_type: SCREENS.TAG,
    screen: `${selectPropertyConfigLocationZip()} Topic ${title} ${Screens4.feedlistLong}`,
    screen_class: `/topic/${title}`,
  })

  const adUnit = useAdUnit({ path: createAdUnitPath(title) })
  const onPress = useOpenTopicTeaser(feed.sectionConfig)
  const itemSettings = useFeedItemSettings({
    feedTitle: title,
    screen: SCREENS.TAG,
    onPress,
    suppressLargeCards: true,
    adUnit,
  })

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
