import { useEffect, useEffectEvent, type RefObject } from 'react'
import type { ScrollView } from 'react-native'
import { isCovered } from '@/platform/page/isCovered.web'
import type { PageSteps } from './types'

const KEYS: Partial<Record<string, 1 | -1>> = { ArrowDown: 1, PageDown: 1, ArrowUp: -1, PageUp: -1 }
/** Where these keys mean something else. */
const OTHERS = 'input, textarea, select, [role=slider], [aria-modal=true]'

/** Without an event for so many milliseconds, a turn of the wheel has ended. */
const WHEEL_PAUSE = 150
/** A wheel that does not stop moves on after so many, if it turns by whole notches; a touch pad swings out. */
const TURN_TIME = 600
const NOTCH = 100

/** Follows wheel and keys: one turn of the wheel is one step. */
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
      // The rest of a turn that brought the reader here does not lead on.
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
