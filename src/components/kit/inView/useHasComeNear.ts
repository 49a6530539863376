import { useContext, useEffect, useState, type RefObject } from 'react'
import { Dimensions, type View } from 'react-native'
import { InViewContext } from './InViewContext'

/**
 * Becomes true when the view is at most `margin` away from the visible area, and stays true. Always true without
 * an `InViewContext`. The default margin gives the content time to load before the reader reaches it.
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
