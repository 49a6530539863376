import { useEffect, useState } from 'react'
import { fetchSearchTipShown, saveSearchTipShownInLocalStorage } from '@/data/weather'

/** Whether the reader still has to learn that other places can be looked up. */
export function useSearchTip() {
  const [showSearchTip, setShowSearchTip] = useState(false)
  useEffect(() => {
    fetchSearchTipShown().then(
      (wasShown) => setShowSearchTip(!wasShown),
      () => {},
    )
  }, [])

  const dismissSearchTip = () =>
    saveSearchTipShownInLocalStorage(true).then(
      () => setShowSearchTip(false),
      () => {}, // The next touch tries again.
    )
  return { showSearchTip, dismissSearchTip }
}
