import type { FlashListRef } from '@shopify/flash-list'
import { useEffect, type RefObject } from 'react'

/**
 * Milliseconds between two scroll events that reach the list. After 100 ms without an event, the list would assume that
 * scrolling has ended.
 */
const EVENT_INTERVAL_MS = 90

/**
 * Drops the scroll events that a list doesn't need. Browsers send one for each frame, and passing all of them through
 * React to the list takes longer than the scrolling itself.
 * Returns the list's `scrollEventThrottle`.
 */
export function useFewerScrollEvents<Item>(
  listRef: RefObject<FlashListRef<Item> | null>,
  pause?: number | null,
) {
  const isThrottled = (pause ?? 0) > EVENT_INTERVAL_MS
  useEffect(() => {
    if (!isThrottled) return
    const scroller: unknown = listRef.current?.getScrollableNode()
    let last = 0
    const dropEvent = (event: Event) => {
      if (event.target !== scroller) return
      if (event.timeStamp - last < EVENT_INTERVAL_MS) event.stopImmediatePropagation()
      else last = event.timeStamp
    }
    window.addEventListener('scroll', dropEvent, true)
    return () => window.removeEventListener('scroll', dropEvent, true)
  }, [listRef, isThrottled])
  return pause ?? undefined
}
