import type { RefObject } from 'react'
import type { ListRef } from '@/components/kit/list'

/** In milliseconds; the list reports its place somewhat more often. */
const CHECK_PAUSE = 300

/**
 * Brings a list's first item into view; without a list it does nothing. An ad that changes its height on the way
 * stops the list, which then sets off again.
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
    }, CHECK_PAUSE)
  check(list.getAbsoluteLastScrollOffset())
}

/** In milliseconds: the list needs a moment for its new items before it can move. */
const LAYOUT_PAUSE = 50

export const showNewTop = <Item>(listRef: RefObject<ListRef<Item> | null>) =>
  setTimeout(() => flashListScrollToTop(listRef), LAYOUT_PAUSE)

export const isAtTop = <Item>(listRef: RefObject<ListRef<Item> | null>) =>
  (listRef.current?.getAbsoluteLastScrollOffset() ?? 0) < 1
