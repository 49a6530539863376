import { NavigationContext } from '@react-navigation/native'
import type { FlashListRef } from '@shopify/flash-list'
import { useCallback, useContext, useEffect, useEffectEvent, useRef, type RefObject } from 'react'
import { retryPause } from '@/data/connection/retryMoments'
import { useRetryMoments } from '@/data/connection/useRetryMoments'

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
/** In milliseconds. */
const FRAME = 16

function isNearEnd<Item>(list: FlashListRef<Item>) {
  const visible = list.getWindowSize().height
  const end = list.getFirstItemOffset() + list.getChildContainerDimensions().height
  return end - list.getAbsoluteLastScrollOffset() - visible < THRESHOLD * visible
}

const ONE_PAGE: Paging = { isFetching: false, hasFailed: false, loadNext: () => {} }

/**
 * Calls `loadNext` near the list's end: after each fetch, and while the reader scrolls with the function that it gives.
 * After a failure it tries again by itself, less and less often, as a reader at the very end cannot scroll any further.
 * The list's own report comes once for each length, and a page that fails or brings nothing new would stall it.
 */
export function usePaging<Item>(
  listRef: RefObject<FlashListRef<Item> | null>,
  { isFetching, hasFailed, loadNext }: Paging = ONE_PAGE,
) {
  const navigation = useContext(NavigationContext)
  const isDue = useRef(false)
  const failures = useRef(0)
  const pageNearEnd = useCallback(() => {
    if (isDue.current && listRef.current && isNearEnd(listRef.current)) loadNext()
  }, [listRef, loadNext])

  const tryNow = () => {
    isDue.current = true
    // Below another screen, a page that failed waits for the reader.
    if (!hasFailed || navigation?.isFocused() !== false) pageNearEnd()
  }
  const tryLater = useEffectEvent(tryNow)
  useEffect(() => {
    isDue.current = false
    if (isFetching) return
    failures.current = hasFailed ? failures.current + 1 : 0
    // A new page is measured at the next frame.
    const timer = setTimeout(() => tryLater(), hasFailed ? retryPause(failures.current) : FRAME)
    return () => clearTimeout(timer)
  }, [isFetching, hasFailed])
  useRetryMoments(hasFailed && !isFetching, tryNow)
  useEffect(() => navigation?.addListener('focus', pageNearEnd), [navigation, pageNearEnd])

  return pageNearEnd
}
