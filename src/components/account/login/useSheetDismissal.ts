import { useEffect, useEffectEvent, useRef } from 'react'
import { LoginPromptDismissalMethod } from '@/data/loginAnalytics'
import { appState } from '@/platform/appState'

export type OnRequestClose = (isSignedIn?: boolean, dismissalMethod?: LoginPromptDismissalMethod) => void

/** Reports how the reader dismisses the sheet: with its close button, by a tap outside, or by leaving the app. */
export function useSheetDismissal(onRequestClose: OnRequestClose) {
  const method = useRef<LoginPromptDismissalMethod>(LoginPromptDismissalMethod.tapOutside)
  const isAbandoned = useRef(false)
  const runningSignIns = useRef(0)

  const handleAppLeave = useEffectEvent(() => {
    // The sign-in page opens outside the app, so a reader who is signing in has not abandoned the sheet.
    if (isAbandoned.current || runningSignIns.current > 0) return
    isAbandoned.current = true
    onRequestClose(false, LoginPromptDismissalMethod.appBackground)
  })
  useEffect(() => appState.onChange((state) => state === 'background' && handleAppLeave()), [])

  return {
    /** Call this when the sheet has closed, whatever the reason. */
    handleClosed: () => onRequestClose(false, method.current),
    /** Call this when the reader presses the close button, before the sheet closes. */
    handleCloseButton() {
      method.current = LoginPromptDismissalMethod.closeButton
    },
    trackSignIn(signIn: Promise<void>) {
      runningSignIns.current += 1
      void signIn.finally(() => {
        runningSignIns.current -= 1
      })
    },
  }
}
