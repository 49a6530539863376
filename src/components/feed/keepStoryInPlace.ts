import type { RefObject } from 'react'
import { isAtTop, type ListRef } from '@/components/kit/list'
import { isTeaser, type FeedItem } from '@/data/feeds'
import { LAYOUT_DELAY_MS } from './flashListScrollToTop'

/**
 * Keeps the first visible story in its place while `update` adds new stories above it. The list by itself keeps its
 * first visible item in place. If this is an ad, other stories would follow it, because ads don't move with the stories.
 */
export function keepStoryInPlace(listRef: RefObject<ListRef<FeedItem> | null>, update: () => void) {
  const list = listRef.current
  const visible = list?.props.data?.slice(list.getFirstVisibleIndex()) ?? []
  const story = visible.find(isTeaser)
  if (!list || !story || story === visible[0] || isAtTop(listRef)) return update()

  const findStory = () => list.props.data!.findIndex((item) => isTeaser(item) && item.uuid === story.uuid)
  const offset = list.getFirstItemOffset() + (list.getLayout(findStory())?.y ?? 0)
  const viewOffset = list.getAbsoluteLastScrollOffset() - offset
  update()
  setTimeout(() => {
    const index = findStory()
    if (index >= 0) void list.scrollToIndex({ index, viewOffset, animated: false })
  }, LAYOUT_DELAY_MS)
}
