import { useState } from 'react'
import type { FeedItem } from '@/data/feeds'
import { shortKey } from './shortKey'

const TOP: { key?: string; index: number } = { index: 0 }

/**
 * Tracks the position of an item while other items are added and removed. If the item itself is removed, the next one
 * replaces it.
 */
export function useTrackedItem(items: FeedItem[]) {
  const [place, setPlace] = useState(TOP)
  const found = place.key === undefined ? 0 : items.findIndex((item) => shortKey(item) === place.key)
  const index = found >= 0 ? found : Math.max(Math.min(place.index, items.length - 1), 0)
  const item = items[index]
  const key = item && shortKey(item)
  if (key !== place.key || index !== place.index) setPlace({ key, index })

  return {
    index,
    item,
    key,
    moveTo: (next: number) => setPlace({ key: items[next] && shortKey(items[next]), index: next }),
    /** Moves to the first item. If the list changes at the same time, this is the first item of the new list. */
    moveToTop: () => setPlace(TOP),
  }
}
