import { isTeaser, type FeedItem } from '@/data/feeds'

/** Key of an item in the story shorts. It stays the same when the item moves in the list. */
export function shortKey(item: FeedItem): string {
  if (isTeaser(item)) return item.uuid
  return 'targetingInfo' in item ? `ad-${item.targetingInfo.pos}` : `page-${item.teaserType}`
}
