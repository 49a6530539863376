import type { RefObject } from 'react'
import type { ListRef } from '@/components/kit/list'
import { isTeaser, type FeedItem, type Teaser } from '@/data/feeds'

/**
 * Milliseconds between two checks whether the list is still scrolling. Must be longer than the interval at which the
 * list reports its position. Otherwise a moving list could look as if it had stopped.
 */
const CHECK_INTERVAL_MS = 300

/**
 * Scrolls to the first item of a list. If an ad changes its height on the way, the list stops, and has to scroll again.
 * Does nothing without a list.
 */
export function flashListScrollToTop<Item>(listRef: RefObject<ListRef<Item> | null>) {
  const list = listRef.current
  if (!list) return
  const height = list.getChildContainerDimensions().height
  list.scrollToOffset({ offset: 0, animated: true })

  const check = (lastPlace: number) =>
    setTimeout(() => {
      const place = listRef.current?.getAbsoluteLastScrollOffset() ?? 0
      if (place <= 0) return
      if (place < lastPlace) check(place)
      else if (list.getChildContainerDimensions().height !== height) flashListScrollToTop(listRef)
    }, CHECK_INTERVAL_MS)
  check(list.getAbsoluteLastScrollOffset())
}

/** Milliseconds that the list needs to lay out its new items before it can scroll. */
const LAYOUT_DELAY_MS = 50

export const showNewTop = <Item>(listRef: RefObject<ListRef<Item> | null>) =>
  setTimeout(() => flashListScrollToTop(listRef), LAYOUT_DELAY_MS)

/** Scrolls to a new story, which appears `top` points below the top of the list. Without a story, scrolls to the top. */
export const showNewStory = (
  listRef: RefObject<ListRef<FeedItem> | null>,
  story: Teaser | undefined,
  top: number,
) =>
  setTimeout(() => {
    const isStory = (item: FeedItem) => isTeaser(item) && item.uuid === story?.uuid
    const index = listRef.current?.props.data?.findIndex(isStory) ?? -1
    if (index < 0) flashListScrollToTop(listRef)
    else void listRef.current?.scrollToIndex({ index, viewOffset: -top, animated: true })
  }, LAYOUT_DELAY_MS)
