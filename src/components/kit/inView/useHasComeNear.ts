import { useContext, useEffect, useState, type RefObject } from 'react'
import { Dimensions, type View } from 'react-native'
import { InViewContext } from './InViewContext'

/**
 * True from the moment on when the view is at most two screens away from the visible part, so that costly
 * content is ready when the reader gets there; always true where no area tells it.
 */
export function useHasComeNear(view: RefObject<View | null>): boolean {
  const observe = useContext(InViewContext)
  const [hasComeNear, setHasComeNear] = useState(observe === null)

  useEffect(() => {
    if (!observe || hasComeNear || !view.current) return
    return observe(
      view.current,
      (isNear) => isNear && setHasComeNear(true),
      2 * Dimensions.get('window').height,
    )
  }, [observe, hasComeNear, view])
  return hasComeNear
}
