import { useEffect, useEffectEvent } from 'react'
import { SOUND_MARK } from './pageSound'
import type { WebViewProps } from './types'

type PageSound = Pick<WebViewProps, 'turn' | 'mayBeHeard' | 'onHeard'> & {
  runScript: (script: string) => void
}

/** Ends what is heard of a page that may not be, unless the reader has just started it there. */
export function usePageSound({ turn, mayBeHeard = true, onHeard, runScript }: PageSound) {
  const rest = () => runScript('window.restSound && restSound()')
  const restNow = useEffectEvent(rest)
  useEffect(() => {
    if (!mayBeHeard) restNow()
  }, [turn, mayBeHeard])

  /** Takes the page's message, if it is about this. */
  return function takeMessage(message: string) {
    const isMine = message.startsWith(SOUND_MARK)
    if (isMine && !mayBeHeard) {
      if (onHeard && message === `${SOUND_MARK}true`) onHeard()
      else rest()
    }
    return isMine
  }
}
