import { useEffect, useEffectEvent, useRef, useState } from 'react'
import type { Prompt } from './turns'
import { useLeftWithApp } from './useLeftWithApp'
import { usePrompt } from './usePrompt'

type TimedHint = {
  hint: Prompt
  /** The reader could use it now. */
  isDue: boolean
  /** How long the reader is left alone before. */
  quietMs?: number
  /** How long it stays by itself. */
  shownMs: number
  onShow?: () => void
  /** Once: the reader has dismissed it, or it has stood its time, or the reader has gone on meanwhile. */
  onEnd: (isDismissed: boolean) => void
}

/** A hint that shows when its turn has come, and then for a while. */
export function useTimedHint({ hint, isDue, quietMs, shownMs, onShow, onEnd }: TimedHint) {
  // Also where the device cannot note it.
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
  useLeftWithApp(isShown, () => setIsOver(true))

  const dismiss = () => {
    isDismissed.current = true
    setIsOver(true)
  }
  return { isShown, dismiss }
}
