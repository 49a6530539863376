/*
 * Each injection returns the same array when it has nothing to insert, and a copy otherwise. An
 * insertion moves all later items by one, so the order in which the injections run affects where
 * the items end up.
 */
import {
  selectFeedbackShortIndex,
  selectShortsGeneralAlertScrollerSectionTitle,
  selectWeatherWidgetShortsIndex,
  type selectCustomTeaserConfig,
} from '@/config'
import type { FeedItem } from './FeedItem'
import { customTeaserIndex, findFirstOrLastIndexBySectionTitle } from './itemIndexes'
import { TeaserType } from './Teaser'

// These functions insert the special items of the story shorts. Each returns the list with at most one more item.

function insertedAt(items: FeedItem[], index: number, item: FeedItem): FeedItem[] {
  const list = [...items]
  // An index past the end appends: 10 in a list of three items gives index 3. A negative index
  // would count from the end, so -1 must be caught before this call.
  list.splice(index, 0, item)
  return list
}

export function injectWeatherWidgetShorts(
  isWidgetOn: boolean,
  items: FeedItem[],
  index = selectWeatherWidgetShortsIndex(),
): FeedItem[] {
  if (!isWidgetOn || items.length === 0 || index === -1) return items
  return insertedAt(items, index, { teaserType: TeaserType.WeatherWidget })
}

export function injectGeneralAlertScrollerShorts(
  items: FeedItem[],
  enabled: boolean,
  sectionTitle = selectShortsGeneralAlertScrollerSectionTitle(),
): FeedItem[] {
  if (!enabled) return items
  const index = findFirstOrLastIndexBySectionTitle(items, sectionTitle)
  // The scroller goes directly before its group: if the group starts at 4, its first story moves
  // to 5. A group at the very top gets none, like a missing group.
  return index > 0 ? insertedAt(items, index, { teaserType: TeaserType.GeneralAlertScroller }) : items
}

export function injectFeedbackShort(
  items: FeedItem[],
  enabled: boolean,
  index = selectFeedbackShortIndex(),
): FeedItem[] {
  if (!enabled || items.length === 0 || index < 0) return items
  return insertedAt(items, index, { teaserType: TeaserType.ShortsFeedback })
}

export function injectCustomTeaserShorts(
  items: FeedItem[],
  enabled: boolean,
  config: ReturnType<typeof selectCustomTeaserConfig> | undefined,
): FeedItem[] {
  // -1 covers a disabled teaser, an absent config and a missing group. With a group that starts at
  // 6 and a `teaserIndex` of 2, the teaser goes to 8.
  const index = enabled && config ? customTeaserIndex(items, config) : -1
  return index < 0 ? items : insertedAt(items, index, { teaserType: TeaserType.Custom })
}
