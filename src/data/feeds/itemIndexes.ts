import type { FeedItem } from './FeedItem'

/** Index of the first or last item whose section title is `title`, ignoring case. -1 when there is none. */
export function findFirstOrLastIndexBySectionTitle(
  items: FeedItem[],
  title: string,
  fromEnd = false,
): number {
  const wanted = title.toUpperCase()
  const isWanted = (item: FeedItem) => 'sectionTitle' in item && item.sectionTitle?.toUpperCase() === wanted
  return fromEnd ? items.findLastIndex(isWanted) : items.findIndex(isWanted)
}

/**
 * Returns the index at which to insert the custom teaser. If `sectionTitle` names a group, `teaserIndex` counts from
 * the group's first story. Returns -1 when the group is missing.
 */
export function customTeaserIndex(
  items: FeedItem[],
  { sectionTitle, teaserIndex }: { sectionTitle?: string; teaserIndex?: number },
): number {
  const start = sectionTitle ? findFirstOrLastIndexBySectionTitle(items, sectionTitle) : 0
  return start < 0 ? start : start + Math.max(teaserIndex ?? 0, 0)
}
