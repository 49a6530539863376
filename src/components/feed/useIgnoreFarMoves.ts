import { useLayoutEffect, type RefObject } from 'react'
import type { ListRef } from '@/components/kit/list'
import { isTeaser, type FeedItem } from '@/data/feeds'

const storiesOf = (items: readonly FeedItem[]) => items.filter(isTeaser).map(({ uuid }) => uuid)

/**
 * Whether the first visible story has moved far in the new list. New and removed stories don't count, so this function
 * compares only the stories that both lists contain. A story that has moved by one place, or together with one of its
 * neighbours, has not moved far.
 */
function hasMovedAway(shown: FeedItem[], list: ListRef<FeedItem>): boolean {
  const oldStories = storiesOf(shown)
  const newStories = storiesOf(list.props.data!)
  const before = oldStories.filter((uuid) => newStories.includes(uuid))
  const after = newStories.filter((uuid) => oldStories.includes(uuid))
  const [first = ''] = storiesOf(shown.slice(list.getFirstVisibleIndex()))
  const from = before.indexOf(first)
  const to = after.indexOf(first)
  const hasSameNeighbour = before[from - 1] === after[to - 1] || before[from + 1] === after[to + 1]
  return Math.abs(to - from) > 1 && !hasSameNeighbour
}

/**
 * When the items of a list change, the list scrolls to keep the first visible story in its place. If that story has
 * moved far up or down, this hook prevents the list from following it. Otherwise, the reader would lose sight of the
 * stories after it.
 */
export function useIgnoreFarMoves(listRef: RefObject<ListRef<FeedItem> | null>, items: FeedItem[]) {
  useLayoutEffect(
    // This code is in a cleanup function, because React runs cleanups before the list scrolls.
    () => () => {
      const list = listRef.current
      if (list && hasMovedAway(items, list)) list.prepareForLayoutAnimationRender()
    },
    [listRef, items],
  )
}
