import { useContext, useEffect, useState, type RefObject } from 'react'
import type { View } from 'react-native'
import { InViewContext } from './InViewContext'

/**
 * Whether the view is in the visible area of the scroll view around it. Always true without an `InViewContext`. With a
 * negative `margin`, the view has to reach that far into the area.
 */
export function useInView(view: RefObject<View | null>, margin?: number): boolean {
  const observe = useContext(InViewContext)
  const [isInView, setIsInView] = useState(observe === null)

  useEffect(() => {
    if (observe && view.current) return observe(view.current, setIsInView, margin)
  }, [observe, view, margin])
  return isInView
}
