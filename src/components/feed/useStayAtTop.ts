import { useLayoutEffect, type RefObject } from 'react'
import type { ListRef } from '@/components/kit/list'
import { isTeaser, type FeedItem } from '@/data/feeds'
import { isAtTop } from './flashListScrollToTop'

const storiesOf = (items: readonly FeedItem[]) => items.filter(isTeaser).map(({ uuid }) => uuid)

/**
 * Whether the first visible story has moved far in the new list. It is now above most of the stories that were above
 * it, or below at least two of the three stories that followed it.
 */
function hasMovedAway(shown: FeedItem[], list: ListRef<FeedItem>): boolean {
  const firstInView = list.getFirstVisibleIndex()
  const above = storiesOf(shown.slice(0, firstInView))
  const [first = '', ...below] = storiesOf(shown.slice(firstInView))
  const stories = storiesOf(list.props.data!)
  const place = stories.indexOf(first)
  const nowAbove = stories.slice(0, place)
  const nowBelow = stories.slice(place + 1)
  const passedAbove = above.filter((uuid) => nowBelow.includes(uuid))
  // Ignore stories that have moved from below to the top of the list. The first visible story has kept its place.
  const directlyAbove = nowAbove.slice(nowAbove.findLastIndex((uuid) => above.includes(uuid)) + 1)
  const passedBelow = below.slice(0, 3).filter((uuid) => directlyAbove.includes(uuid))
  return passedAbove.length > above.length / 2 || passedBelow.length >= 2
}

/**
 * When the items of a list change, the list scrolls to keep the first visible story in its place. This hook prevents
 * that in two cases:
 * - At the top of the list, new stories would otherwise be hidden above the screen.
 * - If the first visible story has moved far up or down, the list would follow it and the reader would lose sight of
 *   the stories after it.
 */
export function useStayAtTop(listRef: RefObject<ListRef<FeedItem> | null>, items: FeedItem[]) {
  useLayoutEffect(
    // This code is in a cleanup function, because React runs cleanups before the list scrolls.
    () => () => {
      const list = listRef.current
      if (list && (isAtTop(listRef) || hasMovedAway(items, list))) list.prepareForLayoutAnimationRender()
    },
    [listRef, items],
  )
}
