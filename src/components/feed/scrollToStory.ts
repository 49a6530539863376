import type { RefObject } from 'react'
import { isAtTop, type ListRef } from '@/components/kit/list'
import { isTeaser, type FeedItem, type Teaser } from '@/data/feeds'
import { flashListScrollToTop, LAYOUT_DELAY_MS } from './flashListScrollToTop'

type FeedListRef = RefObject<ListRef<FeedItem> | null>

const findStory = ({ current: list }: FeedListRef, story?: Teaser) =>
  list?.props.data?.findIndex((item) => isTeaser(item) && item.uuid === story?.uuid) ?? -1

/** Scrolls to a new story, which appears `top` points below the top of the list. Without a story, scrolls to the top. */
export const showNewStory = (listRef: FeedListRef, story: Teaser | undefined, top: number) =>
  setTimeout(() => {
    const index = findStory(listRef, story)
    if (index < 0) flashListScrollToTop(listRef)
    else void listRef.current?.scrollToIndex({ index, viewOffset: -top, animated: true })
  }, LAYOUT_DELAY_MS)

/**
 * Keeps the first visible story in its place while `update` adds new stories above it. The list by itself keeps its
 * first visible item in place. If this is an ad, other stories would follow it, because ads don't move with the stories.
 */
export function keepStoryInPlace(listRef: FeedListRef, update: () => void) {
  const list = listRef.current
  const visible = list?.props.data?.slice(list.getFirstVisibleIndex()) ?? []
  const story = visible.find(isTeaser)
  if (!list || !story || story === visible[0] || isAtTop(listRef)) return update()

  const offset = list.getFirstItemOffset() + (list.getLayout(findStory(listRef, story))?.y ?? 0)
  const viewOffset = list.getAbsoluteLastScrollOffset() - offset
  update()
  setTimeout(() => {
    const index = findStory(listRef, story)
    if (index >= 0) void listRef.current?.scrollToIndex({ index, viewOffset, animated: false })
  }, LAYOUT_DELAY_MS)
}
