import { isLargeCard, isNativeAd, isShortsFeedback, isTeaser, type FeedItem } from '@/data/feeds'

/** A list draws an item into a cell that another item of the same type has left. */
export const getItemType = (item: FeedItem) => item.teaserType

export function keyExtractor(item: FeedItem, index: number): string {
  if ('targetingInfo' in item)
    return `feed-screen-${isNativeAd(item) ? 'native-ad' : 'ad'}-${item.targetingInfo.pos}`
  if (isTeaser(item)) return `feed-screen-teaser-${isLargeCard(item) ? 'large' : 'small'}-${item.uuid}`
  if (isShortsFeedback(item)) return 'feed-screen-shorts-feedback'
  return `unknown-${index}`
}
