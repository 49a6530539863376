import { useState } from 'react'
import type { ViewStyle } from 'react-native'
import { useAppSelector } from '@/data/hooks'
import { selectFullscreenState } from '@/data/video'

type Size = { width: number; height: number }

/**
 * Disables scroll anchoring. With it, the browser would scroll when the layout changes, but not back to the same
 * position when the old layout returns.
 */
const WITHOUT_ANCHOR = { overflowAnchor: 'none' } as ViewStyle

/**
 * Keeps the scroll position behind a fullscreen video. The video turns the phone to landscape, where the content may be
 * too short for this position. So the content keeps its height until the phone turns back or the reader scrolls.
 */
export function useKeepScrollPosition() {
  const isFullscreen = useAppSelector(selectFullscreenState)
  const [size, setSize] = useState<Size>()
  const [kept, setKept] = useState<Size>()
  if (isFullscreen && size && !kept) setKept(size)
  if (!isFullscreen && kept && kept.width === size?.width) setKept(undefined)
  return {
    viewStyle: kept && WITHOUT_ANCHOR,
    contentStyle: kept && { minHeight: kept.height },
    handleSizeChange: (width: number, height: number) => setSize({ width, height }),
    handleScroll: () => {
      if (!isFullscreen && kept) setKept(undefined)
    },
  }
}
