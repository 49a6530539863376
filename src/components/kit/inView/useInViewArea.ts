import { useCallback, useRef, useState } from 'react'
import type { View } from 'react-native'
import type { ObserveInView } from './InViewContext'

/** Milliseconds between two visibility checks while the content scrolls. */
export const CHECK_INTERVAL_MS = 200

type Viewed = { view: View; isInView?: boolean; onChange: (isInView: boolean) => void; margin: number }

/**
 * Lets the content of a scroll view observe whether it is visible. Set `area` as the ref of a view around the scroll
 * view, and provide `observe` as the `InViewContext` inside. Call `check` when the content changes, and `scheduleCheck`
 * on scroll events.
 */
export function useInViewArea() {
  const area = useRef<View>(null)
  const [all] = useState(() => new Set<Viewed>())

  const check = useCallback(() => {
    if (all.size === 0) return
    area.current?.measureInWindow((_x, top, _width, height) => {
      for (const viewed of all)
        viewed.view.measureInWindow((_left, y, _w, h) => {
          const { margin } = viewed
          const isInView = h > 0 && y < top + height + margin && y + h > top - margin
          if (isInView === viewed.isInView || !all.has(viewed)) return
          viewed.isInView = isInView
          viewed.onChange(isInView)
        })
    })
  }, [all])

  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  // Check after a delay. Throttling may drop the last scroll event, so an immediate check could miss the final
  // position.
  const scheduleCheck = useCallback(() => {
    timer.current ??= setTimeout(() => {
      timer.current = undefined
      check()
    }, CHECK_INTERVAL_MS)
  }, [check])

  const observe = useCallback<ObserveInView>(
    (view, onChange, margin = 0) => {
      const viewed = { view, onChange, margin }
      all.add(viewed)
      check()
      return () => void all.delete(viewed)
    },
    [all, check],
  )

  return { area, observe, check, scheduleCheck }
}
