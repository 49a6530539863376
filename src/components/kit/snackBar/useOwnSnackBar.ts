import { useCallback, useEffect, useRef } from 'react'
import { hideSnackBar, type showSnackBar } from './showSnackBar'

type Bar = ReturnType<typeof showSnackBar>

/** For a snack bar that belongs to a screen. Hides the bar when the screen unmounts. */
export function useOwnSnackBar() {
  const own = useRef<Bar>(undefined)
  const hide = useCallback(() => {
    if (own.current) hideSnackBar(own.current)
  }, [])
  useEffect(() => hide, [hide])

  const keep = useCallback((bar: Bar) => {
    own.current = bar
  }, [])
  return { keep, hide }
}
