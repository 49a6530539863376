import { isDfpAd, isLargeCard, isNativeAd, isShortsFeedback, isTeaser, type FeedItem } from '@/data/feeds'

/** So many ads stay loaded: some more than a list draws, as it draws others with each turn of the scrolling. */
const KEPT_ADS = 12

/** A list draws an item into a cell that another item of the same type has left. */
export const getItemType = (item: FeedItem) =>
  isDfpAd(item) ? `ad ${Number(item.targetingInfo.pos) % KEPT_ADS}` : item.teaserType

export function keyExtractor(item: FeedItem, index: number): string {
  if ('targetingInfo' in item)
    return `feed-screen-${isNativeAd(item) ? 'native-ad' : 'ad'}-${item.targetingInfo.pos}`
  if (isTeaser(item)) return `feed-screen-teaser-${isLargeCard(item) ? 'large' : 'small'}-${item.uuid}`
  if (isShortsFeedback(item)) return 'feed-screen-shorts-feedback'
  return `unknown-${index}`
}
