import { injectAds, keyOf, VideoShortsType, type FeedItem } from '@/data/videoShorts'

export type Shown = {
  items: FeedItem[]
  visibleIndex: number
  /** Whether the reader has swiped back to the visible item. */
  isGoingBack?: boolean
  /** Key of the pager. Increases whenever the list starts over, so that the pager returns to its first page. */
  edition: number
}

export const NOTHING_SHOWN: Shown = { items: [], visibleIndex: 0, edition: 0 }

const isSame = (one: FeedItem | undefined, other: FeedItem | undefined) =>
  one !== undefined && other !== undefined && keyOf(one) === keyOf(other)

const startOver = ({ edition }: Shown, items: FeedItem[]): Shown => ({
  items,
  visibleIndex: 0,
  edition: edition + 1,
})

const findItem = (items: FeedItem[], item: FeedItem | undefined) =>
  items.findIndex((other) => isSame(other, item))

/** Whether the latest list begins with an item that the reader has not reached yet. */
const hasNewItems = ({ items, visibleIndex }: Shown, latest: FeedItem[]) =>
  latest.length > 0 && findItem(items.slice(0, visibleIndex + 1), latest[0]) < 0

const clipOf = (item: FeedItem) => (item.type === VideoShortsType.VIDEO ? item.data : [])

/** Appends all videos that are missing from the shown list, wherever they are in the latest list. */
function appendNewClips(shown: Shown, latest: FeedItem[]): Shown {
  const { items } = shown
  const known = new Set(items.map(keyOf))
  const added = latest.flatMap(clipOf).filter(({ url }) => !known.has(url))
  if (added.length === 0) return shown
  const grown = injectAds([...items.flatMap(clipOf), ...added])
  const end = findItem(grown, items.at(-1)) + 1
  return { ...shown, items: [...items, ...grown.slice(end)] }
}

/** While the tab is open, the list only grows at its end. Other changes wait until the reader opens another tab. */
export function updateShown(shown: Shown, latest: FeedItem[], isOpen: boolean): Shown {
  const { items, visibleIndex } = shown
  if (latest === items || latest.length === 0) return shown
  if (isOpen) return appendNewClips(shown, latest)
  if (hasNewItems(shown, latest)) return startOver(shown, latest)
  const place = findItem(latest, items[visibleIndex])
  return {
    ...shown,
    items: latest,
    visibleIndex: place < 0 ? Math.min(visibleIndex, latest.length - 1) : place,
  }
}

/**
 * If there are new videos, shows the latest list from its start. Called when the reader returns to the video shorts, or
 * presses the tab of the video shorts while it is open.
 */
export const adoptNewContent = (shown: Shown, latest: FeedItem[]): Shown =>
  hasNewItems(shown, latest) ? startOver(shown, latest) : shown

const isAtAd = ({ items, visibleIndex }: Shown) => items[visibleIndex]?.type === VideoShortsType.AD

/**
 * If the reader has left the video shorts at an ad, moves to the next video. Otherwise, the reader would return to the
 * ad.
 */
export const leaveAd = (shown: Shown): Shown =>
  isAtAd(shown) ? { ...shown, visibleIndex: shown.visibleIndex + 1 } : shown

export const showItem = (shown: Shown, visibleIndex: number): Shown => ({
  ...shown,
  visibleIndex,
  isGoingBack: visibleIndex < shown.visibleIndex,
})

/**
 * Skips the visible ad in the direction of the last swipe. If ads were always skipped forward, the reader could never
 * swipe back past a failing ad.
 */
export const skipAd = (shown: Shown): Shown =>
  isAtAd(shown) ? showItem(shown, shown.visibleIndex + (shown.isGoingBack ? -1 : 1)) : shown
