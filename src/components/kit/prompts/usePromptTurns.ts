import { useEffect } from 'react'
import { useIsAppActive } from '../useIsAppActive'
import { startTurn, useNextPrompt } from './promptQueue'

/** Lets the waiting prompts appear one at a time, each after the reader has stayed on `screen` for a while. */
export function usePromptTurns(screen: string) {
  const next = useNextPrompt()
  const isActive = useIsAppActive()

  useEffect(() => {
    if (!next || !isActive) return
    const timer = setTimeout(() => startTurn(next), next.delayMs)
    return () => clearTimeout(timer)
  }, [next, isActive, screen])
}
