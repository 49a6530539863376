import type { FlashListRef } from '@shopify/flash-list'
import { useLayoutEffect, type RefObject } from 'react'

/** Distance in points that a finger can move the list by accident. The list still counts as being at its top. */
const TOLERANCE = 10

/**
 * Whether the top of the first item is visible. The position in a header above it doesn't count, because the header's
 * height can change without a scroll event.
 */
export function isAtTop<Item>(listRef: RefObject<FlashListRef<Item> | null>) {
  const list = listRef.current
  return !list || list.getAbsoluteLastScrollOffset() - list.getFirstItemOffset() < TOLERANCE
}

/**
 * When the items of a list change, the list scrolls to keep the first visible item in its place. At the top, this hook
 * prevents that, because new items would be hidden above the screen.
 */
export function useStayAtTop<Item>(listRef: RefObject<FlashListRef<Item> | null>, items: unknown) {
  useLayoutEffect(
    // This code is in a cleanup function, because React runs cleanups before the list scrolls.
    () => () => {
      const list = listRef.current
      // A list without keys can't recognise its items, so it never scrolls by itself.
      if (list?.props.keyExtractor && isAtTop(listRef)) list.prepareForLayoutAnimationRender()
    },
    [listRef, items],
  )
}
