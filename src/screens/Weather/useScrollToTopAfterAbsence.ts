import { useEffect, type RefObject } from 'react'
import type { ScrollView } from 'react-native'
import { useAppSelector } from '@/data/hooks'
import { selectFullscreenState } from '@/data/video'
import { longAbsence } from '@/platform/appState/longAbsence'

/** Scrolls to the top when the reader returns after a long absence, unless they return to a fullscreen video. */
export function useScrollToTopAfterAbsence(scrollRef: RefObject<ScrollView | null>) {
  const isFullscreen = useAppSelector(selectFullscreenState)
  useEffect(() => {
    // When the reader leaves full screen, the video plays on in the scroll view, so it must be visible there.
    if (isFullscreen) return
    return longAbsence.onEnd(() => scrollRef.current?.scrollTo({ y: 0, animated: false }))
  }, [isFullscreen, scrollRef])
}
