import { useEffect, useEffectEvent, useState, type RefObject } from 'react'
import type { View } from 'react-native'

/** The list refreshes if the spinner is released at least this far down. It stays there during the refresh. */
export const REFRESH_DISTANCE = 64
const MAX_PULL_DISTANCE = 96
/** The spinner moves half as far as the finger. */
const PULL_RATIO = 0.5
/** A pull with the mouse wheel ends after this many milliseconds without a wheel event. */
const WHEEL_PAUSE = 200

/**
 * Returns how far the scroll view inside `box` is pulled down beyond its top. Calls `onPulled` if the pull is released
 * at `REFRESH_DISTANCE` or further down.
 */
export function usePullDown(box: RefObject<View | null>, enabled: boolean, onPulled?: () => void): number {
  const [pulled, setPulled] = useState(0)
  const finish = useEffectEvent(() => onPulled?.())

  useEffect(() => {
    const area = box.current as unknown as HTMLElement
    const scrollView = area.firstElementChild
    if (!enabled || !scrollView) return
    const isAtTop = () => scrollView.scrollTop <= 0

    let distance = 0
    const pull = (next: number) => {
      distance = Math.min(Math.max(next, 0), MAX_PULL_DISTANCE)
      setPulled(distance)
    }
    const release = () => {
      if (distance >= REFRESH_DISTANCE) finish()
      pull(0)
    }

    let start: Touch | undefined
    const touchStart = ({ touches }: TouchEvent) => {
      start = touches.length === 1 && isAtTop() ? touches[0] : undefined
    }
    const touchMove = (event: TouchEvent) => {
      const touch = event.touches[0]
      if (!start || !touch) return
      const down = touch.clientY - start.clientY
      const isPull = down > Math.abs(touch.clientX - start.clientX)
      if (distance === 0 && !isPull) start = undefined
      else {
        if (event.cancelable) event.preventDefault()
        // Dispatch a scroll event, which makes React Native Web cancel the press of the element under the finger. Use
        // the parent of the scroll view, because a list may suppress events on the scroll view itself.
        if (distance === 0) area.dispatchEvent(new Event('scroll'))
        pull(down * PULL_RATIO)
      }
    }
    const touchEnd = () => {
      if (start) release()
      start = undefined
    }

    let wheelTime = -Infinity
    let wheelFromTop = false
    let wheelEnd: ReturnType<typeof setTimeout> | undefined
    const wheel = ({ deltaY, timeStamp }: WheelEvent) => {
      // If the wheel has just scrolled the list to its top, the remaining events of the same turn are not a pull.
      if (timeStamp - wheelTime > WHEEL_PAUSE) wheelFromTop = isAtTop()
      wheelTime = timeStamp
      if (!wheelFromTop || !isAtTop()) return
      pull(distance - deltaY * PULL_RATIO)
      clearTimeout(wheelEnd)
      wheelEnd = setTimeout(release, WHEEL_PAUSE)
    }

    area.addEventListener('touchstart', touchStart, { passive: true })
    area.addEventListener('touchmove', touchMove, { passive: false })
    area.addEventListener('touchend', touchEnd)
    area.addEventListener('touchcancel', touchEnd)
    area.addEventListener('wheel', wheel, { passive: true })
    return () => {
      clearTimeout(wheelEnd)
      area.removeEventListener('touchstart', touchStart)
      area.removeEventListener('touchmove', touchMove)
      area.removeEventListener('touchend', touchEnd)
      area.removeEventListener('touchcancel', touchEnd)
      area.removeEventListener('wheel', wheel)
    }
  }, [box, enabled])

  return pulled
}
