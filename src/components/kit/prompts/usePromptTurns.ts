import { useEffect } from 'react'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { giveTurn, selectNextPrompt } from '@/data/prompts'
import { useIsAppActive } from '../useIsAppActive'

/** Gives the prompts their turns, each after a while in which the reader has stayed on the `screen`. */
export function usePromptTurns(screen: string) {
  const dispatch = useAppDispatch()
  const next = useAppSelector(selectNextPrompt)
  const isActive = useIsAppActive()

  useEffect(() => {
    if (!next || !isActive) return
    const timer = setTimeout(() => dispatch(giveTurn(next.id)), next.quietMs)
    return () => clearTimeout(timer)
  }, [dispatch, next, isActive, screen])
}
