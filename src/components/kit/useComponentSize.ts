import { useCallback, useDeferredValue, useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'

export type Size = { width: number; height: number }

/**
 * Returns the new size if both width and height have changed. If only one has changed, or one is 0, the layout is not
 * complete yet, and the old size stays.
 */
export function nextSize(size: Size, { width, height }: Size): Size {
  const isNew = width !== 0 && height !== 0 && width !== size.width && height !== size.height
  return isNew ? { width, height } : size
}

/** Measures the view that receives `onLayout`. Use `deferredSize` for content that is slow to render. */
export function useComponentSize() {
  const [size, setSize] = useState<Size>({ width: 0, height: 0 })
  const onLayout = useCallback(({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    setSize((previous) => nextSize(previous, layout))
  }, [])
  return { size, deferredSize: useDeferredValue(size), onLayout }
}
