import { injectAds, keyOf, VideoShortsType, type FeedItem } from '@/data/videoShorts'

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

const hasNewItems = ({ items }: Shown, latest: FeedItem[]) =>
  latest.length > 0 && !isSame(items[0], latest[0])

const clipOf = (item: FeedItem) => (item.type === VideoShortsType.VIDEO ? item.data : [])

/** The list goes on with all clips that it lacks, wherever the latest one has them. */
function goOn(shown: Shown, latest: FeedItem[]): Shown {
  const { items } = shown
  const known = new Set(items.map(keyOf))
  const added = latest.flatMap(clipOf).filter(({ url }) => !known.has(url))
  if (added.length === 0) return shown
  const grown = injectAds([...items.flatMap(clipOf), ...added])
  const end = grown.findIndex((item) => isSame(item, items.at(-1))) + 1
  return { ...shown, items: [...items, ...grown.slice(end)] }
}

/** While the reader watches, the list only grows at its end. Other changes wait until the screen is left. */
export function followLatest(shown: Shown, latest: FeedItem[], isInFront: boolean): Shown {
  const { items, visibleIndex } = shown
  if (latest === items || latest.length === 0) return shown
  if (isInFront) return goOn(shown, latest)
  return hasNewItems(shown, latest)
    ? startOver(shown, latest)
    : { ...shown, items: latest, visibleIndex: Math.min(visibleIndex, latest.length - 1) }
}

/** For a reader who comes back for what is new. */
export const adoptNewContent = (shown: Shown, latest: FeedItem[]): Shown =>
  hasNewItems(shown, latest) ? startOver(shown, latest) : shown

const isAtAd = ({ items, visibleIndex }: Shown) => items[visibleIndex]?.type === VideoShortsType.AD

/** Who returns to the clips finds one, not the ad at which they were left. */
export const leaveAd = (shown: Shown): Shown =>
  isAtAd(shown) ? { ...shown, visibleIndex: shown.visibleIndex + 1 } : shown

export const showItem = (shown: Shown, visibleIndex: number): Shown => ({
  ...shown,
  visibleIndex,
  isGoingBack: visibleIndex < shown.visibleIndex,
})

/** Goes on the way the reader came: an ad without a film would never let anyone back to the clips before it. */
export const passOn = (shown: Shown): Shown =>
  isAtAd(shown) ? showItem(shown, shown.visibleIndex + (shown.isGoingBack ? -1 : 1)) : shown
