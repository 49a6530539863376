import { useEffect, useState } from 'react'

/**
 * For a hint that is shown only once per installation. Returns whether to show the hint, and a function to call when
 * the hint has been shown.
 */
export function useShowOnce(
  fetchWasShown: () => Promise<boolean>,
  saveWasShown: (wasGiven: boolean) => Promise<void>,
) {
  const [isNeeded, setIsNeeded] = useState(false)
  useEffect(() => {
    fetchWasShown().then(
      (wasGiven) => setIsNeeded(!wasGiven),
      () => {},
    )
  }, [fetchWasShown])

  const end = () => {
    setIsNeeded(false)
    // If saving fails, the next screen shows the hint again.
    saveWasShown(true).catch(() => {})
  }
  return [isNeeded, end] as const
}
