import { useEffect, useEffectEvent, useRef, useState } from 'react'
import type { Prompt } from './promptQueue'
import { useOnAppLeave } from './useOnAppLeave'
import { usePrompt } from './usePrompt'

type TimedHint = {
  hint: Prompt
  /** Whether the hint may appear now. A visible hint disappears when this becomes false. */
  isDue: boolean
  /** Milliseconds for which the reader has to stay on the screen before the hint appears. */
  quietMs?: number
  /** Milliseconds after which the hint disappears by itself. */
  shownMs: number
  onShow?: () => void
  /** Called once, when the hint disappears, whether the reader has dismissed it or not. */
  onEnd: (isDismissed: boolean) => void
}

/** Shows a hint once, when no other prompt is visible, and hides it after `shownMs`. */
export function useTimedHint({ hint, isDue, quietMs, shownMs, onShow, onEnd }: TimedHint) {
  // Also remember in memory that the hint was shown, in case the device fails to store it.
  const [isOver, setIsOver] = useState(false)
  const isDismissed = useRef(false)
  const isShown = usePrompt(hint, isDue && !isOver, quietMs)
  const show = useEffectEvent(() => onShow?.())
  const end = useEffectEvent(() => onEnd(isDismissed.current))

  useEffect(() => {
    if (!isShown) return
    show()
    const timer = setTimeout(() => setIsOver(true), shownMs)
    return () => {
      clearTimeout(timer)
      setIsOver(true)
      end()
    }
  }, [isShown, shownMs])
  useOnAppLeave(isShown, () => setIsOver(true))

  const dismiss = () => {
    isDismissed.current = true
    setIsOver(true)
  }
  return { isShown, dismiss }
}
