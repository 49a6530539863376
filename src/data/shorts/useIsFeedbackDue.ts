import { useEffect, useState } from 'react'
import { appState } from '@/platform/appState'
import { useAppSelector } from '../hooks'
import { selectStoryShortsFeedbackAskMeLaterTimestamp, selectStoryShortsFeedbackChoice } from '../settings'

const ASK_AGAIN_AFTER = 72 * 60 * 60 * 1000

/** Whether to ask the reader about the shorts: until there is an answer, and some days after "later". */
export function useIsFeedbackDue(): boolean {
  const choice = useAppSelector(selectStoryShortsFeedbackChoice)
  const askedAt = useAppSelector(selectStoryShortsFeedbackAskMeLaterTimestamp)
  const [now, setNow] = useState(Date.now)
  const dueAt = choice === 'ask_me_later' && askedAt !== null ? askedAt + ASK_AGAIN_AFTER : undefined

  useEffect(() => {
    if (dueAt === undefined) return
    const look = () => setNow(Date.now())
    const timer = setTimeout(look, dueAt - Date.now())
    // Timers stand still while the app is in the background.
    const stop = appState.onChange((state) => state === 'active' && look())
    return () => {
      clearTimeout(timer)
      stop()
    }
  }, [dueAt])

  return choice === null || (dueAt !== undefined && now >= dueAt)
}
