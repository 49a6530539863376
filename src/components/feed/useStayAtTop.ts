import { useLayoutEffect, type RefObject } from 'react'
import type { ListRef } from '@/components/kit/list'
import { isTeaser, type FeedItem } from '@/data/feeds'
import { isAtTop } from './flashListScrollToTop'

const storiesOf = (items: readonly FeedItem[]) => items.filter(isTeaser).map(({ uuid }) => uuid)

/** Whether the first story in view has moved up past most of those above it. */
function hasMovedUp(shown: FeedItem[], list: ListRef<FeedItem>): boolean {
  const firstInView = list.getFirstVisibleIndex()
  const above = storiesOf(shown.slice(0, firstInView))
  const [first = ''] = storiesOf(shown.slice(firstInView))
  const stories = storiesOf(list.props.data!)
  const place = stories.indexOf(first)
  const passed = above.filter((uuid) => stories.indexOf(uuid) > place)
  return passed.length > above.length / 2
}

/**
 * A list moves with the first story in view. By who stands at its top, new stories would hide above it; and who reads on
 * below a story that moves to the top would be taken there.
 */
export function useStayAtTop(listRef: RefObject<ListRef<FeedItem> | null>, items: FeedItem[]) {
  useLayoutEffect(
    // This runs before the list has moved, which it leaves out then.
    () => () => {
      const list = listRef.current
      if (list && (isAtTop(listRef) || hasMovedUp(items, list))) list.prepareForLayoutAnimationRender()
    },
    [listRef, items],
  )
}
