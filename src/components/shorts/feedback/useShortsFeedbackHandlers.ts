import { useAppDispatch } from '@/data/hooks'
import {
  saveOverrideShortsDefault,
  setShortsEnabled,
  setStoryShortsFeedbackAskMeLaterTimestamp,
  setStoryShortsFeedbackChoice,
} from '@/data/settings'
import { sendFeedbackScreenDismissedAnalytics } from '@/data/shorts'

/** The card goes only once its answer is stored. Until then no other answer counts. */
let isAnswered = false

async function answer(dismissal: string, save: () => Promise<unknown>[]) {
  if (isAnswered) return
  isAnswered = true
  sendFeedbackScreenDismissedAnalytics(dismissal)
  await Promise.allSettled(save())
  isAnswered = false
}

/** The reader's answers to the question about the shorts. Each takes the card out of the pager. */
export function useShortsFeedbackHandlers() {
  const dispatch = useAppDispatch()
  return {
    onKeepUsingShorts: () =>
      answer('Keep using shorts', () => [dispatch(setStoryShortsFeedbackChoice('keep'))]),
    onSwitchBackToClassic: () =>
      answer('Switch back to classic', () => [
        dispatch(setStoryShortsFeedbackChoice('switch')),
        dispatch(setShortsEnabled(false)),
        saveOverrideShortsDefault(true), // If that fails, the default view may come back.
      ]),
    /** Also the answer of a reader who swipes on past the card. */
    onAskMeLater: (dismissal = 'Ask me later') =>
      answer(dismissal, () => [
        dispatch(setStoryShortsFeedbackChoice('ask_me_later')),
        dispatch(setStoryShortsFeedbackAskMeLaterTimestamp(Date.now())),
      ]),
  }
}
