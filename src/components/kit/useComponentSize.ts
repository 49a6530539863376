import { useCallback, useDeferredValue, useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'

export type Size = { width: number; height: number }

/**
 * Returns the new size if width and height are known and both have changed. Otherwise the layout is incomplete, and the
 * old size stays.
 */
export function nextSize(size: Size, { width, height }: Size): Size {
  const isNew = width !== 0 && height !== 0 && width !== size.width && height !== size.height
  return isNew ? { width, height } : size
}

/** Measures the view that receives `onLayout`. `deferredSize` is the same size, passed through `useDeferredValue`. */
export function useComponentSize() {
  const [size, setSize] = useState<Size>({ width: 0, height: 0 })
  const onLayout = useCallback(({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    setSize((previous) => nextSize(previous, layout))
  }, [])
  return { size, deferredSize: useDeferredValue(size), onLayout }
}
