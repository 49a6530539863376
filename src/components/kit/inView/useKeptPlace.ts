import { useState } from 'react'
import type { ViewStyle } from 'react-native'
import { useAppSelector } from '@/data/hooks'
import { selectFullscreenState } from '@/data/video'

type Size = { width: number; height: number }

/** A browser follows what it has in view instead, and not the same way back. */
const WITHOUT_ANCHOR = { overflowAnchor: 'none' } as ViewStyle

/**
 * Keeps the reader's place in a scroll view below a video that fills the screen. That lays a phone on its side, and the
 * content anew: until it has its width again, or the reader scrolls on, it stays as high as it was.
 */
export function useKeptPlace() {
  const isFullscreen = useAppSelector(selectFullscreenState)
  const [size, setSize] = useState<Size>()
  const [kept, setKept] = useState<Size>()
  if (isFullscreen && size && !kept) setKept(size)
  if (!isFullscreen && kept && kept.width === size?.width) setKept(undefined)
  return {
    viewStyle: kept && WITHOUT_ANCHOR,
    contentStyle: kept && { minHeight: kept.height },
    noteSize: (width: number, height: number) => setSize({ width, height }),
    noteScroll: () => {
      if (!isFullscreen && kept) setKept(undefined)
    },
  }
}
