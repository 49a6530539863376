import { useCallback, useDeferredValue, useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'

export type Size = { width: number; height: number }

/** A new size counts only once both its sides are known and have changed, so half-done layouts pass by. */
export function nextSize(size: Size, { width, height }: Size): Size {
  const isNew = width !== 0 && height !== 0 && width !== size.width && height !== size.height
  return isNew ? { width, height } : size
}

/** The size of the view that `onLayout` is given to; `deferredSize` follows after more urgent redraws. */
export function useComponentSize() {
  const [size, setSize] = useState<Size>({ width: 0, height: 0 })
  const onLayout = useCallback(({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    setSize((previous) => nextSize(previous, layout))
  }, [])
  return { size, deferredSize: useDeferredValue(size), onLayout }
}
