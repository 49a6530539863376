import { useEffect, useEffectEvent } from 'react'
import { appState } from '@/platform/appState'

/** Tells that the reader has left the app while the prompt showed: it was seen, and must not wait for the next start. */
export function useLeftWithApp(isShown: boolean, onLeave: () => void) {
  const tell = useEffectEvent(onLeave)
  useEffect(() => (isShown ? appState.onChange(() => tell()) : undefined), [isShown])
}
