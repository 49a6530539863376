import { useEffect, useEffectEvent } from 'react'
import { ScrollView, type ViewStyle } from 'react-native'
import { listenToFinger } from './listenToFinger'
import type { PagingViewProps } from './types'

/** React Native Web's scroll views don't report drags or the end of scrolling, so listen to the DOM events. */
export function PagingView({ onFinger, onSettled, ...view }: PagingViewProps) {
  const { ref } = view
  const settle = useEffectEvent(onSettled)
  const handleFinger = useEffectEvent(onFinger)

  useEffect(() => {
    const element = ref.current!.getScrollableNode() as HTMLElement
    const endScroll = () => settle(element.scrollTop)
    const listeners = new AbortController()
    const { signal } = listeners
    element.addEventListener('scrollend', endScroll, { signal })
    listenToFinger(
      element,
      signal,
      () => handleFinger(true),
      () => handleFinger(false),
    )
    return () => listeners.abort()
  }, [ref])

  return <ScrollView style={pages} {...view} />
}

const pages = { scrollSnapType: 'y mandatory', overscrollBehavior: 'contain' } as ViewStyle
/** `scrollSnapStop` asks the browser to stop a fast swipe at the next page. A busy browser may still skip a page. */
export const pageSnap = { scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle

/** Whether a swipe always stops at the next page. */
export const stopsAtPages = false
/** Clips the pages below the next one, so that a swipe can't reach them. "hidden" would disable scroll snapping. */
export const pageBox = { overflow: 'clip' } as unknown as ViewStyle
/** Disables the browser's scroll anchoring. When the header grows, the pager itself keeps the pages in place. */
export const belowHeader = { overflowAnchor: 'none' } as ViewStyle
