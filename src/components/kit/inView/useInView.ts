import { useContext, useEffect, useState, type RefObject } from 'react'
import type { View } from 'react-native'
import { InViewContext } from './InViewContext'

/**
 * Whether the view is in the visible part of the area around it; always true where no area tells it. With a negative
 * `margin` it has to be that far inside.
 */
export function useInView(view: RefObject<View | null>, margin?: number): boolean {
  const observe = useContext(InViewContext)
  const [isInView, setIsInView] = useState(observe === null)

  useEffect(() => {
    if (observe && view.current) return observe(view.current, setIsInView, margin)
  }, [observe, view, margin])
  return isInView
}
