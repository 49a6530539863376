import { useEffect, type RefObject } from 'react'
import type { ListRef } from '@/components/kit/list'
import type { FeedItem } from '@/data/feeds'
import { FEED_CELL } from './FeedCell'

/**
 * A list has the cells of new items behind all others in the page, and the Tab key would come to them last. Each has its
 * own place on the screen, so they can change their order without a reader seeing it.
 */
export function useTabOrder(listRef: RefObject<ListRef<FeedItem> | null>, items: FeedItem[]) {
  useEffect(() => {
    const list = listRef.current?.getScrollableNode() as HTMLElement | undefined
    const cells = list?.querySelectorAll<HTMLElement>(`[data-testid="${FEED_CELL}"]`) ?? []
    const inOrder = [...cells].sort((one, other) => one.offsetTop - other.offsetTop)
    inOrder.forEach((cell, at) => {
      const previous = inOrder[at - 1]
      if (previous && previous.nextSibling !== cell) previous.after(cell)
      if (!previous && cell.previousSibling) cell.parentElement!.prepend(cell)
    })
  }, [listRef, items])
}
