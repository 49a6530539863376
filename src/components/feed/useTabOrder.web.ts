import { useEffect, type RefObject } from 'react'
import type { ListRef } from '@/components/kit/list'
import type { FeedItem } from '@/data/feeds'
import { FEED_CELL } from './FeedCell'

/**
 * Sorts the cells of a list in the DOM by their position on the screen. The list adds new cells at the end of the DOM,
 * where the Tab key would reach them last. Cells have absolute positions, so sorting them has no visible effect.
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
