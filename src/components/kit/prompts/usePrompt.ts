import { useEffect, useId } from 'react'
import { useAppSelector } from '@/data/hooks'
import { applyForTurn, useHasTurn, WAITS_WHILE, type Prompt } from './turns'

/** By then the reader has seen what the screen is about. */
const QUIET_MS = 3000

/** Whether the prompt may show now. Its turn ends when it is no longer due. */
export function usePrompt(prompt: Prompt, isDue: boolean, quietMs = QUIET_MS): boolean {
  const id = useId()
  const hasTurn = useHasTurn(id)
  const hasToWait = useAppSelector((state) => WAITS_WHILE[prompt]?.(state) ?? false)
  const isReady = isDue && (hasTurn || !hasToWait)

  useEffect(
    () => (isReady ? applyForTurn({ id, prompt, quietMs }) : undefined),
    [id, prompt, isReady, quietMs],
  )
  return isReady && hasTurn
}
