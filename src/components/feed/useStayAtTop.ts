import { useLayoutEffect, useRef, type RefObject } from 'react'
import type { ListRef } from '@/components/kit/list'
import { isTeaser, type FeedItem } from '@/data/feeds'
import { isAtTop, stayAtTop } from './flashListScrollToTop'

/** A list keeps in place what is seen, also by who stands at its top: new stories would hide above it. */
export function useStayAtTop(listRef: RefObject<ListRef<FeedItem> | null>, items: FeedItem[]) {
  const firstStory = items.find(isTeaser)?.uuid
  const wasAtTop = useRef(false)

  useLayoutEffect(() => {
    if (wasAtTop.current) stayAtTop(listRef)
    // This runs before the list has moved.
    return () => {
      wasAtTop.current = isAtTop(listRef)
    }
  }, [listRef, firstStory])
}
