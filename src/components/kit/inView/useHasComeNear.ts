import { useContext, useEffect, useState, type RefObject } from 'react'
import { Dimensions, type View } from 'react-native'
import { InViewContext } from './InViewContext'

/**
 * True from the moment on when the view is at most `margin` away from the visible part; always true where no
 * area tells it. Two screens away, costly content is ready when the reader gets there.
 */
export function useHasComeNear(
  view: RefObject<View | null>,
  margin = 2 * Dimensions.get('window').height,
): boolean {
  const observe = useContext(InViewContext)
  const [hasComeNear, setHasComeNear] = useState(observe === null)

  useEffect(() => {
    if (!observe || hasComeNear || !view.current) return
    return observe(view.current, (isNear) => isNear && setHasComeNear(true), margin)
  }, [observe, hasComeNear, view, margin])
  return hasComeNear
}
