import { useCallback, useSyncExternalStore } from 'react'
import { ageOf } from '@/lib/ageOf'
import { appState } from '@/platform/appState'
import { useAppSelector } from '../hooks'
import { selectStoryShortsFeedbackAskMeLaterTimestamp, selectStoryShortsFeedbackChoice } from '../settings'

const ASK_AGAIN_AFTER_MS = 72 * 60 * 60 * 1000

/**
 * Whether to ask the reader for feedback on the story shorts. True until the reader has answered, and again three days
 * after the answer "Ask me later".
 */
export function useIsFeedbackDue(): boolean {
  const choice = useAppSelector(selectStoryShortsFeedbackChoice)
  const answeredAt = useAppSelector(selectStoryShortsFeedbackAskMeLaterTimestamp)
  const laterSince = choice === 'ask_me_later' ? answeredAt : null

  const subscribe = useCallback(
    (listener: () => void) => {
      if (laterSince === null) return () => {}
      const timer = setTimeout(listener, ASK_AGAIN_AFTER_MS - ageOf(laterSince))
      // Timers do not run while the app is in the background, so check again when the app returns.
      const stop = appState.onChange(listener)
      return () => {
        clearTimeout(timer)
        stop()
      }
    },
    [laterSince],
  )
  const isLaterOver = useSyncExternalStore(
    subscribe,
    () => laterSince !== null && ageOf(laterSince) >= ASK_AGAIN_AFTER_MS,
  )
  return choice === null || isLaterOver
}
