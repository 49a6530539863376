import { isDfpAd, isNativeAd, isShortsFeedback, isTeaser, type FeedItem } from '@/data/feeds'

/** So many ads of a list stay loaded: more than it draws at once, else each turn of the scrolling loads some anew. */
const KEPT_ADS = 12

/** A list draws an item into a cell that another item of the same type has left. */
export const getItemType = (item: FeedItem) =>
  isDfpAd(item) ? `ad ${Number(item.targetingInfo.pos) % KEPT_ADS}` : item.teaserType

export function keyExtractor(item: FeedItem, index: number): string {
  if ('targetingInfo' in item)
    return `feed-screen-${isNativeAd(item) ? 'native-ad' : 'ad'}-${item.targetingInfo.pos}`
  if (isTeaser(item)) return `feed-screen-teaser-${item.uuid}`
  if (isShortsFeedback(item)) return 'feed-screen-shorts-feedback'
  return `unknown-${index}`
}
