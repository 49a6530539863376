import { useAppDispatch } from '@/data/hooks'
import {
  saveOverrideShortsDefault,
  setShortsEnabled,
  setStoryShortsFeedbackAskMeLaterTimestamp,
  setStoryShortsFeedbackChoice,
} from '@/data/settings'
import { sendFeedbackScreenDismissedAnalytics } from '@/data/shorts'

/**
 * True while the reader's choice is being stored. During that time, the feedback card is still visible, but ignores
 * other choices.
 */
let isSaving = false

async function saveChoice(dismissal: string, save: () => Promise<unknown>[]) {
  if (isSaving) return
  isSaving = true
  sendFeedbackScreenDismissedAnalytics(dismissal)
  await Promise.allSettled(save())
  isSaving = false
}

/**
 * Handlers for the buttons of the feedback card, which asks the reader whether to continue using the shorts. Each
 * choice removes the card from the pager.
 */
export function useShortsFeedbackHandlers() {
  const dispatch = useAppDispatch()
  return {
    onKeepUsingShorts: () =>
      saveChoice('Keep using shorts', () => [dispatch(setStoryShortsFeedbackChoice('keep'))]),
    onSwitchBackToClassic: () =>
      saveChoice('Switch back to classic', () => [
        dispatch(setStoryShortsFeedbackChoice('switch')),
        dispatch(setShortsEnabled(false)),
        saveOverrideShortsDefault(true), // Prevents the station's default from replacing this choice.
      ]),
    /** Also called when the reader swipes past the feedback card. */
    onAskMeLater: (dismissal = 'Ask me later') =>
      saveChoice(dismissal, () => [
        dispatch(setStoryShortsFeedbackChoice('ask_me_later')),
        dispatch(setStoryShortsFeedbackAskMeLaterTimestamp(Date.now())),
      ]),
  }
}
