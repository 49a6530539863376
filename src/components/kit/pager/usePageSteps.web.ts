import { useEffect, useEffectEvent, type RefObject } from 'react'
import type { ScrollView } from 'react-native'
import { isCovered } from '@/platform/page/isCovered.web'
import type { PageSteps } from './types'

const KEYS: Partial<Record<string, 1 | -1>> = { ArrowDown: 1, PageDown: 1, ArrowUp: -1, PageUp: -1 }
/** Elements in which these keys have another function. */
const OTHERS = 'input, textarea, select, [role=slider], [aria-modal=true]'

/** The wheel counts as stopped after this many milliseconds without an event. */
const WHEEL_PAUSE = 150
/** Milliseconds between two page changes while a mouse wheel keeps turning. */
const TURN_TIME = 600
/** Minimum `deltaY` of a mouse wheel. Touchpads send smaller values after a swipe, which must not turn more pages. */
const NOTCH = 100

/** Moves by one page for each turn of the wheel, and for each press of an arrow or page key. */
export function usePageSteps(view: RefObject<ScrollView | null>, { onStep, isFree }: PageSteps) {
  const takeStep = useEffectEvent(onStep)
  const isLeftToBrowser = useEffectEvent(isFree)

  useEffect(() => {
    const element = view.current!.getScrollableNode() as HTMLElement

    let lastEvent = -Infinity
    let lastTurn = -Infinity
    let isFreeTurn = false
    const wheel = (event: WheelEvent) => {
      const { deltaY, timeStamp } = event
      const step = deltaY > 0 ? 1 : -1
      const isNewTurn = timeStamp - lastEvent > WHEEL_PAUSE
      const goesOn = timeStamp - lastTurn > TURN_TIME && Math.abs(deltaY) >= NOTCH
      const isTurn = isNewTurn || goesOn
      lastEvent = timeStamp
      // A turn of the wheel either scrolls the header or moves to another page, not both. If a mouse wheel keeps
      // turning, a new turn starts after `TURN_TIME`.
      isFreeTurn = (isTurn || isFreeTurn) && isLeftToBrowser(step)
      if (isFreeTurn) {
        lastTurn = timeStamp
        return
      }
      event.preventDefault()
      if (deltaY === 0 || !isTurn) return
      lastTurn = timeStamp
      takeStep(step)
    }

    const press = (event: KeyboardEvent) => {
      const step = KEYS[event.key]
      const isForAnother = (event.target as Element).closest(OTHERS)
      if (!step || isForAnother || isCovered(element) || isLeftToBrowser(step)) return
      event.preventDefault()
      takeStep(step)
    }

    element.addEventListener('wheel', wheel, { passive: false })
    document.addEventListener('keydown', press)
    return () => {
      element.removeEventListener('wheel', wheel)
      document.removeEventListener('keydown', press)
    }
  }, [view])
}
