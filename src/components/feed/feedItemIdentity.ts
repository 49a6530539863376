import { isDfpAd, isNativeAd, isShortsFeedback, isTeaser, type FeedItem } from '@/data/feeds'

/**
 * Number of ads that stay loaded in a list. Has to exceed the number of ads that the list renders at once. Otherwise
 * some ads would reload whenever the reader changes the scroll direction.
 */
const MAX_LOADED_ADS = 12

/**
 * Returns the type of an item. The list only reuses a cell for items of the same type. Ads have several types, so that
 * the next ad doesn't replace a loaded ad in its cell.
 */
export const getItemType = (item: FeedItem) =>
  isDfpAd(item) ? `ad ${Number(item.targetingInfo.pos) % MAX_LOADED_ADS}` : item.teaserType

export function keyExtractor(item: FeedItem, index: number): string {
  if ('targetingInfo' in item)
    return `feed-screen-${isNativeAd(item) ? 'native-ad' : 'ad'}-${item.targetingInfo.pos}`
  if (isTeaser(item)) return `feed-screen-teaser-${item.uuid}`
  if (isShortsFeedback(item)) return 'feed-screen-shorts-feedback'
  return `unknown-${index}`
}
