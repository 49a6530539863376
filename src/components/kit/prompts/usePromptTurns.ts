import { useEffect } from 'react'
import { useIsAppActive } from '../useIsAppActive'
import { giveTurn, useNextPrompt } from './turns'

/** Gives the prompts their turns, each after a while in which the reader has stayed on the `screen`. */
export function usePromptTurns(screen: string) {
  const next = useNextPrompt()
  const isActive = useIsAppActive()

  useEffect(() => {
    if (!next || !isActive) return
    const timer = setTimeout(() => giveTurn(next), next.quietMs)
    return () => clearTimeout(timer)
  }, [next, isActive, screen])
}
