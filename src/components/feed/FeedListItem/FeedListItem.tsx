/*
 * Chooses the component that shows one item of a feed list. `renderItem` takes the settings that
 * all items share and returns a function, which turns an item and its index into a `FeedListItem`.
 * There, type guards run from top to bottom, and the first match decides what is rendered.
 */
import { memo } from 'react'
import { DfpAd } from '@/components/ads'
import { GeneralAlertScroller } from '@/components/alerts'
import { CustomTeaserCard, SectionTitle } from '@/components/cards'
import { FeedStoryShorts } from '@/components/shorts'
import {
  isCustomTeaser,
  isDfpAd,
  isGeneralAlertsScroller,
  isLargeCard,
  isStoryShortsScroller,
  isTeaser,
  type FeedItem,
} from '@/data/feeds'
import type { selectAdStrings } from '@/data/strings'
import type { selectFeedSectionTitleThemeConfig } from '@/data/theme'
import {
  FeedlistLargeTeaserCard,
  FeedlistSmallTeaserCard,
  type FeedListTeaserCardProps,
} from './FeedlistTeaserCards'
import { TOP_STORIES } from './getTimeSincePublish'

/** Settings that all items of a list share. */
export type FeedListItemSettings = Omit<FeedListTeaserCardProps, 'itemData' | 'index'> & {
  suppressLargeCards?: boolean
  feedSectionTitleTheme: ReturnType<typeof selectFeedSectionTitleThemeConfig>
  adUnit: string
  advertisementStrings: ReturnType<typeof selectAdStrings>
}

type FeedListItemProps = FeedListItemSettings & { itemData: FeedItem; index: number }

/**
 * `renderItem` spreads the settings into separate props, and `memo` compares them one by one. A
 * new settings object with the same values therefore doesn't render the item again.
 */
export const FeedListItem = memo(function FeedListItem({ itemData, ...settings }: FeedListItemProps) {
  if (isTeaser(itemData)) {
    if (settings.suppressLargeCards || !isLargeCard(itemData))
      return <FeedlistSmallTeaserCard {...settings} itemData={itemData} />

    const { sectionTitle } = itemData
    // In the Top Stories list, a large story with the section title "Sports" gets that heading
    // above its card. A story of the group "Top Stories" gets none, as the heading would repeat
    // the list's title.
    const opensGroup = settings.feedTitle === TOP_STORIES && sectionTitle && sectionTitle !== TOP_STORIES
    return (
      <>
        {opensGroup && <SectionTitle sectionTitle={sectionTitle} theme={settings.feedSectionTitleTheme} />}
        <FeedlistLargeTeaserCard {...settings} itemData={itemData} />
      </>
    )
  }
  if (isDfpAd(itemData)) {
    const { index, adUnit, advertisementStrings } = settings
    return (
      <DfpAd
        // The list reuses its cells, but an ad component loads only one ad. The key remounts it when the cell gets
        // another ad.
        key={itemData.targetingInfo.pos}
        itemData={itemData}
        index={index}
        adUnit={adUnit}
        advertisementStrings={advertisementStrings}
      />
    )
  }
  if (isGeneralAlertsScroller(itemData)) return <GeneralAlertScroller />
  if (isCustomTeaser(itemData)) return <CustomTeaserCard />
  if (isStoryShortsScroller(itemData)) {
    const { index, media2Url, feedSectionTitleTheme } = settings
    return (
      <FeedStoryShorts
        section={itemData.section}
        index={index}
        media2Url={media2Url}
        titleTheme={feedSectionTitleTheme}
      />
    )
  }
  // An item that matches no guard shows nothing.
  return null
})

/**
 * The returned function keeps the settings it was created with, so changed settings need another
 * call.
 */
export const renderItem = (settings: FeedListItemSettings) =>
  function renderFeedListItem({ item, index }: { item: FeedItem; index: number }) {
    return <FeedListItem {...settings} itemData={item} index={index} />
  }
