import { NavigationContext } from '@react-navigation/native'
import type { FlashListRef } from '@shopify/flash-list'
import { useCallback, useContext, useEffect, useEffectEvent, useRef, type RefObject } from 'react'
import { getRetryDelay } from '@/data/connection/retryEvents'
import { useAutoRetry } from '@/data/connection/useAutoRetry'

export type Paging = {
  isFetching: boolean
  hasFailed: boolean
  /** Loads the next page. The list also calls this function after the last page, where it must do nothing. */
  loadNext: () => void
}

/** The next page loads when the content below the visible area is shorter than this share of the area's height. */
const THRESHOLD = 0.9
const FRAME = 16

function isNearEnd<Item>(list: FlashListRef<Item>) {
  const visible = list.getWindowSize().height
  const end = list.getFirstItemOffset() + list.getChildContainerDimensions().height
  return end - list.getAbsoluteLastScrollOffset() - visible < THRESHOLD * visible
}

const ONE_PAGE: Paging = { isFetching: false, hasFailed: false, loadNext: () => {} }

/**
 * Calls `loadNext` while the reader is near the end of the list. Call the returned function on scroll events.
 * After a failure, the hook retries with growing pauses, because a reader at the end can't scroll further.
 * The list's own `onEndReached` isn't enough: after a page that fails or adds nothing, it doesn't run again.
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
    // While another screen covers the list, don't retry a failed page. The `focus` listener retries when the reader
    // returns.
    if (!hasFailed || navigation?.isFocused() !== false) pageNearEnd()
  }
  const tryLater = useEffectEvent(tryNow)
  useEffect(() => {
    isDue.current = false
    if (isFetching) return
    failures.current = hasFailed ? failures.current + 1 : 0
    // Wait for the next frame, in which the list measures the new page.
    const timer = setTimeout(() => tryLater(), hasFailed ? getRetryDelay(failures.current) : FRAME)
    return () => clearTimeout(timer)
  }, [isFetching, hasFailed])
  useAutoRetry(hasFailed && !isFetching, tryNow)
  useEffect(() => navigation?.addListener('focus', pageNearEnd), [navigation, pageNearEnd])

  return pageNearEnd
}
