import type { FlashListRef } from '@shopify/flash-list'
import { useEffect, type RefObject } from 'react'

/** In milliseconds. After 100 without an event, a list takes itself for at rest. */
const LONGEST_PAUSE = 90

/**
 * Keeps back the scroll events that a list doesn't ask for: a browser sends one for each frame, and to hand them
 * down to the list, which then drops them, takes longer than the scrolling itself. Gives the list its pause.
 */
export function useFewerScrollEvents<Item>(
  listRef: RefObject<FlashListRef<Item> | null>,
  pause?: number | null,
) {
  const isPatient = (pause ?? 0) > LONGEST_PAUSE
  useEffect(() => {
    if (!isPatient) return
    const scroller: unknown = listRef.current?.getScrollableNode()
    let last = 0
    const keepBack = (event: Event) => {
      if (event.target !== scroller) return
      if (event.timeStamp - last < LONGEST_PAUSE) event.stopImmediatePropagation()
      else last = event.timeStamp
    }
    window.addEventListener('scroll', keepBack, true)
    return () => window.removeEventListener('scroll', keepBack, true)
  }, [listRef, isPatient])
  return pause ?? undefined
}
