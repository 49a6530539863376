import { useLayoutEffect, type RefObject } from 'react'
import type { ListRef } from '@/components/kit/list'
import type { FeedItem } from '@/data/feeds'
import { isAtTop } from './flashListScrollToTop'

/** A list keeps in place what is seen, also by who stands at its top: new stories would hide above it. */
export function useStayAtTop(listRef: RefObject<ListRef<FeedItem> | null>, items: FeedItem[]) {
  useLayoutEffect(
    // This runs before the list has moved, which it leaves out then.
    () => () => {
      if (isAtTop(listRef)) listRef.current?.prepareForLayoutAnimationRender()
    },
    [listRef, items],
  )
}
