import { useAppDispatch } from '@/data/hooks'
import {
  saveOverrideShortsDefault,
  setShortsEnabled,
  setStoryShortsFeedbackAskMeLaterTimestamp,
  setStoryShortsFeedbackChoice,
} from '@/data/settings'
import { sendFeedbackScreenDismissedAnalytics } from '@/data/shorts'

/** The reader's answers to the question about the shorts. Each takes the card out of the pager. */
export function useShortsFeedbackHandlers() {
  const dispatch = useAppDispatch()
  return {
    onKeepUsingShorts() {
      sendFeedbackScreenDismissedAnalytics('Keep using shorts')
      void dispatch(setStoryShortsFeedbackChoice('keep'))
    },
    onSwitchBackToClassic() {
      sendFeedbackScreenDismissedAnalytics('Switch back to classic')
      void dispatch(setStoryShortsFeedbackChoice('switch'))
      void dispatch(setShortsEnabled(false))
      saveOverrideShortsDefault(true).catch(() => {}) // The default view may then come back.
    },
    /** Also the answer of a reader who swipes on past the card. */
    onAskMeLater(dismissal = 'Ask me later') {
      sendFeedbackScreenDismissedAnalytics(dismissal)
      void dispatch(setStoryShortsFeedbackChoice('ask_me_later'))
      void dispatch(setStoryShortsFeedbackAskMeLaterTimestamp(Date.now()))
    },
  }
}
