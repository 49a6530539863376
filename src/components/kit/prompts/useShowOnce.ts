import { useEffect, useState } from 'react'

/**
 * For a hint that is shown only once per installation. Returns whether to show it, and a function to call afterwards.
 */
export function useShowOnce(
  fetchWasGiven: () => Promise<boolean>,
  saveWasGiven: (wasGiven: boolean) => Promise<void>,
) {
  const [isNeeded, setIsNeeded] = useState(false)
  useEffect(() => {
    fetchWasGiven().then(
      (wasGiven) => setIsNeeded(!wasGiven),
      () => {},
    )
  }, [fetchWasGiven])

  const end = () => {
    setIsNeeded(false)
    // If saving fails, the next screen shows the hint again.
    saveWasGiven(true).catch(() => {})
  }
  return [isNeeded, end] as const
}
