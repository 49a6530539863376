import { useEffect, useEffectEvent, type RefObject } from 'react'
import type { ScrollView } from 'react-native'

const KEYS: Partial<Record<string, 1 | -1>> = { ArrowDown: 1, PageDown: 1, ArrowUp: -1, PageUp: -1 }
/** Where these keys mean something else. */
const OTHERS = 'input, textarea, select, [role=slider], [aria-modal=true]'

/** Without an event for so many milliseconds, a turn of the wheel has ended. */
const WHEEL_PAUSE = 150
/** A wheel that does not stop moves on after so many, if it turns by whole notches; a touch pad swings out. */
const TURN_TIME = 600
const NOTCH = 100

/** Calls `onStep` when wheel or keys ask for the next page (1) or the one before (-1). */
export function usePageSteps(view: RefObject<ScrollView | null>, onStep: (step: 1 | -1) => void) {
  const takeStep = useEffectEvent(onStep)

  useEffect(() => {
    const element = view.current!.getScrollableNode() as HTMLElement

    let lastEvent = -Infinity
    let lastTurn = -Infinity
    const wheel = (event: WheelEvent) => {
      event.preventDefault()
      const { deltaY, timeStamp } = event
      const isNewTurn = timeStamp - lastEvent > WHEEL_PAUSE
      const goesOn = timeStamp - lastTurn > TURN_TIME && Math.abs(deltaY) >= NOTCH
      lastEvent = timeStamp
      if (deltaY === 0 || !(isNewTurn || goesOn)) return
      lastTurn = timeStamp
      takeStep(deltaY > 0 ? 1 : -1)
    }

    const press = (event: KeyboardEvent) => {
      const step = KEYS[event.key]
      const isForAnother = (event.target as Element).closest(OTHERS)
      // A pager that another screen hides has no height.
      if (!step || isForAnother || element.offsetHeight === 0) return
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
