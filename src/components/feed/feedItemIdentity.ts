import { isLargeCard, isNativeAd, isShortsFeedback, isTeaser, type FeedItem } from '@/data/feeds'

/**
 * The list draws an item into a cell that another item of the same type has left. An ad loads once, with its
 * cell, so each has a type of its own.
 */
export function getItemType(item: FeedItem): string | number {
  if ('targetingInfo' in item) return `${isNativeAd(item) ? 'nativeAd' : 'ad'}${item.targetingInfo.pos}`
  return item.teaserType
}

export function keyExtractor(item: FeedItem, index: number): string {
  if ('targetingInfo' in item)
    return `feed-screen-${isNativeAd(item) ? 'native-ad' : 'ad'}-${item.targetingInfo.pos}`
  if (isTeaser(item)) return `feed-screen-teaser-${isLargeCard(item) ? 'large' : 'small'}-${item.uuid}`
  if (isShortsFeedback(item)) return 'feed-screen-shorts-feedback'
  return `unknown-${index}`
}
