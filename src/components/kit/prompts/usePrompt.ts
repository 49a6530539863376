import { useEffect, useId } from 'react'
import { useAppSelector } from '@/data/hooks'
import { enqueuePrompt, useHasTurn, WAITS_WHILE, type Prompt } from './promptQueue'

/** Default delay before a prompt appears. It gives the reader time to see what the screen is about. */
const QUIET_MS = 3000

/** Whether the prompt may be shown now. If so, all other prompts wait until `isDue` becomes false. */
export function usePrompt(prompt: Prompt, isDue: boolean, delayMs = QUIET_MS): boolean {
  const id = useId()
  const hasTurn = useHasTurn(id)
  const hasToWait = useAppSelector((state) => WAITS_WHILE[prompt]?.(state) ?? false)
  const isReady = isDue && (hasTurn || !hasToWait)

  useEffect(
    () => (isReady ? enqueuePrompt({ id, prompt, delayMs }) : undefined),
    [id, prompt, isReady, delayMs],
  )
  return isReady && hasTurn
}
