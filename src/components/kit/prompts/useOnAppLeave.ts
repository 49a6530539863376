import { useEffect, useEffectEvent } from 'react'
import { appState } from '@/platform/appState'

/**
 * Calls `onLeave` when the reader leaves the app while the prompt is visible. The reader has seen the prompt, so it
 * must not appear again at the next start.
 */
export function useOnAppLeave(isShown: boolean, onLeave: () => void) {
  const notify = useEffectEvent(onLeave)
  useEffect(() => (isShown ? appState.onChange(() => notify()) : undefined), [isShown])
}
