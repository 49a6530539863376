import { NavigationContext } from '@react-navigation/native'
import type { FlashListRef } from '@shopify/flash-list'
import { useCallback, useContext, useEffect, type RefObject } from 'react'

/** How the further pages of a list come. */
export type Paging = {
  isFetching: boolean
  /** The last page did not come. */
  hasFailed: boolean
  /** Also called while there is no next page. */
  loadNext: () => void
}

/** The next page is due when less than this share of the visible length is left. */
const THRESHOLD = 0.9
/** In milliseconds, as what follows. */
const RETRY_PAUSE = 5000
const FRAME = 16

function isNearEnd<Item>(list: FlashListRef<Item>) {
  const visible = list.getWindowSize().height
  const end = list.getFirstItemOffset() + list.getChildContainerDimensions().height
  return end - list.getAbsoluteLastScrollOffset() - visible < THRESHOLD * visible
}

const ONE_PAGE: Paging = { isFetching: false, hasFailed: false, loadNext: () => {} }

/**
 * Calls `loadNext` near the list's end: after each fetch, and while the reader scrolls with the function that
 * it gives. After a failure it tries again by itself, as a reader at the very end cannot scroll any further.
 * The list's own report comes once for each length, and a page that fails or brings nothing new would stall it.
 */
export function usePaging<Item>(
  listRef: RefObject<FlashListRef<Item> | null>,
  { isFetching, hasFailed, loadNext }: Paging = ONE_PAGE,
) {
  const navigation = useContext(NavigationContext)
  const pageNearEnd = useCallback(() => {
    if (listRef.current && isNearEnd(listRef.current)) loadNext()
  }, [listRef, loadNext])

  useEffect(() => {
    if (isFetching) return
    if (!hasFailed) {
      // A new page is measured at the next frame.
      const timer = setTimeout(pageNearEnd, FRAME)
      return () => clearTimeout(timer)
    }
    const timer = setInterval(() => navigation?.isFocused() !== false && pageNearEnd(), RETRY_PAUSE)
    return () => clearInterval(timer)
  }, [navigation, isFetching, hasFailed, pageNearEnd])

  return useCallback(() => {
    if (!isFetching && !hasFailed) pageNearEnd()
  }, [isFetching, hasFailed, pageNearEnd])
}
