import { isTeaser, type FeedItem } from '@/data/feeds'

/** Names an item of the story shorts, wherever it stands. */
export function shortKey(item: FeedItem): string {
  if (isTeaser(item)) return item.uuid
  return 'targetingInfo' in item ? `ad-${item.targetingInfo.pos}` : `page-${item.teaserType}`
}
