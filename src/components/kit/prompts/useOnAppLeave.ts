import { useEffect, useEffectEvent } from 'react'
import { appState } from '@/platform/appState'

/**
 * Calls `onLeave` when the reader leaves the app while the prompt is visible. `onLeave` has to end the prompt, so that
 * the prompt doesn't appear again at the next start.
 */
export function useOnAppLeave(isShown: boolean, onLeave: () => void) {
  const notify = useEffectEvent(onLeave)
  useEffect(() => (isShown ? appState.onChange(() => notify()) : undefined), [isShown])
}
