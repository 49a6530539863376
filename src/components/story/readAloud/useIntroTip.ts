import { useCallback, useEffect, useState } from 'react'
import { fetchIntroTipShownInLocalStorage, saveIntroTipShownInLocalStorage } from '@/data/story'

const SHOWN_MS = 5000

/** Whether to show the tip: once ever, for a few seconds or until it is dismissed. */
export function useIntroTip() {
  const [isShown, setIsShown] = useState(false)
  const dismiss = useCallback(() => {
    setIsShown(false)
    // If it cannot be noted, the next story shows the tip again.
    saveIntroTipShownInLocalStorage(true).catch(() => {})
  }, [])

  useEffect(() => {
    let isGone = false
    fetchIntroTipShownInLocalStorage().then(
      (wasShown) => isGone || setIsShown(!wasShown),
      () => {},
    )
    return () => {
      isGone = true
    }
  }, [])

  useEffect(() => {
    if (!isShown) return
    const timer = setTimeout(dismiss, SHOWN_MS)
    return () => clearTimeout(timer)
  }, [isShown, dismiss])

  return { isShown, dismiss }
}
