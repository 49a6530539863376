import { useEffect } from 'react'
import { useIsAppActive } from '../useIsAppActive'
import { giveTurn, useNextPrompt } from './turns'

/** Lets the waiting prompts appear one at a time, each after the reader has stayed on `screen` for a while. */
export function usePromptTurns(screen: string) {
  const next = useNextPrompt()
  const isActive = useIsAppActive()

  useEffect(() => {
    if (!next || !isActive) return
    const timer = setTimeout(() => giveTurn(next), next.quietMs)
    return () => clearTimeout(timer)
  }, [next, isActive, screen])
}
