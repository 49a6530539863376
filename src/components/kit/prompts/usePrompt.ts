import { useEffect, useId } from 'react'
import { applyForTurn, useHasTurn, type Candidate } from './turns'

/** By then the reader has seen what the screen is about. */
const QUIET_MS = 3000

/** Whether the prompt may show now. Its turn ends when it is no longer due. */
export function usePrompt(prompt: Candidate['prompt'], isDue: boolean, quietMs = QUIET_MS): boolean {
  const id = useId()
  const hasTurn = useHasTurn(id)

  useEffect(() => (isDue ? applyForTurn({ id, prompt, quietMs }) : undefined), [id, prompt, isDue, quietMs])
  return isDue && hasTurn
}
