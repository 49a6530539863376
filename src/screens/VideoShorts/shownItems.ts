import { keyOf, VideoShortsType, type FeedItem } from '@/data/videoShorts'

/** What the pager shows, and where the reader is. */
export type Shown = {
  items: FeedItem[]
  visibleIndex: number
  /** The reader has come there from a later item. */
  isGoingBack?: boolean
  /** Counts the lists that began anew. */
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

/** While the reader watches, the list only grows at its end. Other changes wait until the screen is left. */
export function followLatest(shown: Shown, latest: FeedItem[], isInFront: boolean): Shown {
  const { items, visibleIndex } = shown
  if (latest === items || latest.length === 0) return shown
  if (items.every((item, at) => isSame(item, latest[at]))) return { ...shown, items: latest }
  if (isInFront) return shown
  return isSame(items[0], latest[0])
    ? { ...shown, items: latest, visibleIndex: Math.min(visibleIndex, latest.length - 1) }
    : startOver(shown, latest)
}

/** For a reader who comes back for what is new. */
export const adoptNewContent = (shown: Shown, latest: FeedItem[]): Shown =>
  latest.length === 0 || isSame(shown.items[0], latest[0]) ? shown : startOver(shown, latest)

/** Who returns to the clips finds one, not the ad at which they were left. */
export function leaveAd(shown: Shown): Shown {
  const { items, visibleIndex } = shown
  const isAd = items[visibleIndex]?.type === VideoShortsType.AD
  return isAd && items[visibleIndex + 1] ? { ...shown, visibleIndex: visibleIndex + 1 } : shown
}

export const showItem = (shown: Shown, visibleIndex: number): Shown => ({
  ...shown,
  visibleIndex,
  isGoingBack: visibleIndex < shown.visibleIndex,
})

/** Goes on the way the reader came: an ad without a film would never let anyone back to the clips before it. */
export function passOn(shown: Shown): Shown {
  const next = shown.visibleIndex + (shown.isGoingBack ? -1 : 1)
  return shown.items[next] ? showItem(shown, next) : shown
}
