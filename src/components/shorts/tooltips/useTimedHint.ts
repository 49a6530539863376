import { useEffect, useEffectEvent, useState } from 'react'

const DELAY_MS = 1000

type TimedHint = {
  /** The reader could use the hint now. */
  isDue: boolean
  /** How long it stays by itself. */
  shownMs: number
  onShow?: () => void
  /** It has stood its time, or the reader has gone on meanwhile. */
  onTimeout(): void
}

/** Whether to show a hint: a second after it is due, and then for a while. */
export function useTimedHint({ isDue, shownMs, onShow, onTimeout }: TimedHint): boolean {
  const [isShown, setIsShown] = useState(false)
  const show = useEffectEvent(() => onShow?.())
  const end = useEffectEvent(onTimeout)

  useEffect(() => {
    if (!isDue) return
    let isUp = false
    let timer = setTimeout(() => {
      isUp = true
      setIsShown(true)
      show()
      timer = setTimeout(() => {
        isUp = false
        end()
      }, shownMs)
    }, DELAY_MS)
    return () => {
      clearTimeout(timer)
      setIsShown(false)
      if (isUp) end()
    }
  }, [isDue, shownMs])

  return isDue && isShown
}
