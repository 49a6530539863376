import type { FlashListRef } from '@shopify/flash-list'
import { useCallback, useEffect, type RefObject } from 'react'

/** The next page is due when less than this share of the visible length is left. */
const THRESHOLD = 0.9

function isNearEnd<Item>(list: FlashListRef<Item>) {
  const visible = list.getWindowSize().height
  const end = list.getFirstItemOffset() + list.getChildContainerDimensions().height
  return end - list.getAbsoluteLastScrollOffset() - visible < THRESHOLD * visible
}

/**
 * Calls `loadNext` near the list's end, after each fetch and with the function that it gives for scrolling.
 * The list itself reports its end only once for each length, and would stall when that page fails.
 */
export function usePaging<Item>(
  listRef: RefObject<FlashListRef<Item> | null>,
  { isFetching, hasFailed, loadNext }: { isFetching: boolean; hasFailed: boolean; loadNext: () => void },
) {
  const pageNearEnd = useCallback(() => {
    if (!isFetching && listRef.current && isNearEnd(listRef.current)) loadNext()
  }, [listRef, isFetching, loadNext])

  useEffect(() => {
    if (isFetching || hasFailed) return
    // By then, the list has measured its new items.
    const frame = requestAnimationFrame(pageNearEnd)
    return () => cancelAnimationFrame(frame)
  }, [isFetching, hasFailed, pageNearEnd])

  return pageNearEnd
}
