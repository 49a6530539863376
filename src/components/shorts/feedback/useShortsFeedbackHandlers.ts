import { useAppDispatch } from '@/data/hooks'
import {
  saveOverrideShortsDefault,
  setShortsEnabled,
  setStoryShortsFeedbackAskMeLaterTimestamp,
  setStoryShortsFeedbackChoice,
} from '@/data/settings'
import { sendFeedbackScreenDismissedAnalytics } from '@/data/shorts'

/** True while an answer is being stored. During that time, the question is still visible, but ignores other answers. */
let isSaving = false

async function answer(dismissal: string, save: () => Promise<unknown>[]) {
  if (isSaving) return
  isSaving = true
  sendFeedbackScreenDismissedAnalytics(dismissal)
  await Promise.allSettled(save())
  isSaving = false
}

/** Handlers for the answers to the question about the shorts. Each answer removes the question from the pager. */
export function useShortsFeedbackHandlers() {
  const dispatch = useAppDispatch()
  return {
    onKeepUsingShorts: () =>
      answer('Keep using shorts', () => [dispatch(setStoryShortsFeedbackChoice('keep'))]),
    onSwitchBackToClassic: () =>
      answer('Switch back to classic', () => [
        dispatch(setStoryShortsFeedbackChoice('switch')),
        dispatch(setShortsEnabled(false)),
        saveOverrideShortsDefault(true), // If this fails, the default view may return.
      ]),
    /** Also called when the reader swipes past the question. */
    onAskMeLater: (dismissal = 'Ask me later') =>
      answer(dismissal, () => [
        dispatch(setStoryShortsFeedbackChoice('ask_me_later')),
        dispatch(setStoryShortsFeedbackAskMeLaterTimestamp(Date.now())),
      ]),
  }
}
