import { useEffect, useEffectEvent } from 'react'
import { SOUND_MARK } from './pageSound'
import type { WebViewProps } from './types'

type PageSound = Pick<WebViewProps, 'turn' | 'mayBeHeard' | 'onHeard'> & {
  runScript: (script: string) => void
}

/**
 * Stops all video and audio in the page while `mayBeHeard` is false. But if the reader starts a video and `onHeard` is
 * set, calls `onHeard` and lets the video play.
 */
export function usePageSound({ turn, mayBeHeard = true, onHeard, runScript }: PageSound) {
  const rest = () => runScript('window.restSound && restSound()')
  const restNow = useEffectEvent(rest)
  useEffect(() => {
    if (!mayBeHeard) restNow()
  }, [turn, mayBeHeard])

  /** Handles a message about the page's sound. Returns false for other messages. */
  return function handleMessage(message: string) {
    const isMine = message.startsWith(SOUND_MARK)
    if (isMine && !mayBeHeard) {
      if (onHeard && message === `${SOUND_MARK}true`) onHeard()
      else rest()
    }
    return isMine
  }
}
