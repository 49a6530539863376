import { useEffect, useEffectEvent } from 'react'
import { ScrollView, type ViewStyle } from 'react-native'
import { listenToFinger } from './listenToFinger'
import type { PagingViewProps } from './types'

/** A browser's scroll views tell nothing of drags, nor of their end. */
export function PagingView({ onFinger, onRest, ...view }: PagingViewProps) {
  const { ref } = view
  const rest = useEffectEvent(onRest)
  const noteFinger = useEffectEvent(onFinger)

  useEffect(() => {
    const element = ref.current!.getScrollableNode() as HTMLElement
    const endScroll = () => rest(element.scrollTop)
    const listeners = new AbortController()
    const { signal } = listeners
    element.addEventListener('scrollend', endScroll, { signal })
    listenToFinger(
      element,
      signal,
      () => noteFinger(true),
      () => noteFinger(false),
    )
    return () => listeners.abort()
  }, [ref])

  return <ScrollView style={pages} {...view} />
}

const pages = { scrollSnapType: 'y mandatory', overscrollBehavior: 'contain' } as ViewStyle
/** A fast swipe stops at the next page, too. */
export const pageSnap = { scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle

/** A busy browser lets fast swipes pass the place to stop. */
export const stopsAtPages = false
/** What reaches beyond the pages within reach has to be clipped, as "hidden" would take the snapping away. */
export const pageBox = { overflow: 'clip' } as unknown as ViewStyle
/** When a header above the pages grows, the pager itself keeps them in view. */
export const belowHeader = { overflowAnchor: 'none' } as ViewStyle
