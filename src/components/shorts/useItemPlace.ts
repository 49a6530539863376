import { useState } from 'react'
import type { FeedItem } from '@/data/feeds'
import { shortKey } from './shortKey'

const TOP: { key?: string; index: number } = { index: 0 }

/** Follows one item through a list in which others come and go. When it goes itself, the next takes its place. */
export function useItemPlace(items: FeedItem[]) {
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
    /** To whatever item is the first one by then. */
    moveToTop: () => setPlace(TOP),
  }
}
