import { useEffect, useState } from 'react'

/** For a hint that is given once ever: whether the reader still needs it, and what to call when it was given. */
export function useOnceEver(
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
    // Where it cannot be noted, the hint comes again with the next screen.
    saveWasGiven(true).catch(() => {})
  }
  return [isNeeded, end] as const
}
