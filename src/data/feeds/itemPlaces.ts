import type { FeedItem } from './FeedItem'

/** The index of the first (or last) item of a section group, in any letter case; -1 without one. */
export function findFirstOrLastIndexBySectionTitle(
  items: FeedItem[],
  title: string,
  fromEnd = false,
): number {
  const wanted = title.toUpperCase()
  const isWanted = (item: FeedItem) => 'sectionTitle' in item && item.sectionTitle?.toUpperCase() === wanted
  return fromEnd ? items.findLastIndex(isWanted) : items.findIndex(isWanted)
}

/** Where the custom teaser goes: counted from its section group, if it names one; -1 without that group. */
export function customTeaserIndex(
  items: FeedItem[],
  { sectionTitle, teaserIndex }: { sectionTitle?: string; teaserIndex?: number },
): number {
  const start = sectionTitle ? findFirstOrLastIndexBySectionTitle(items, sectionTitle) : 0
  return start < 0 ? start : start + Math.max(teaserIndex ?? 0, 0)
}
