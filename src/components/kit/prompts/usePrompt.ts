import { useEffect, useId } from 'react'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { applyForTurn, selectShownPrompt, withdraw, type Candidate } from '@/data/prompts'

/** By then the reader has seen what the screen is about. */
const QUIET_MS = 3000

/** Whether the prompt may show now. Its turn ends when it is no longer due. */
export function usePrompt(prompt: Candidate['prompt'], isDue: boolean, quietMs = QUIET_MS): boolean {
  const dispatch = useAppDispatch()
  const id = useId()
  const isShown = useAppSelector((state) => selectShownPrompt(state) === id)

  useEffect(() => {
    if (!isDue) return
    dispatch(applyForTurn({ id, prompt, quietMs }))
    return () => {
      dispatch(withdraw(id))
    }
  }, [dispatch, id, prompt, isDue, quietMs])
  return isDue && isShown
}
