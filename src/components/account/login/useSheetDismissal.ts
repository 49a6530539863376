import { useEffect, useEffectEvent, useRef } from 'react'
import { LoginPromptDismissalMethod } from '@/data/loginAnalytics'
import { appState } from '@/platform/appState'

export type OnRequestClose = (isSignedIn?: boolean, dismissalMethod?: LoginPromptDismissalMethod) => void

/** Tells how the reader puts the sheet away: by its button, beside it, or by leaving the app. */
export function useSheetDismissal(onRequestClose: OnRequestClose) {
  const method = useRef<LoginPromptDismissalMethod>(LoginPromptDismissalMethod.tapOutside)
  const isAbandoned = useRef(false)
  const runningSignIns = useRef(0)

  const leaveApp = useEffectEvent(() => {
    // The page on which the reader signs in is another app's.
    if (isAbandoned.current || runningSignIns.current > 0) return
    isAbandoned.current = true
    onRequestClose(false, LoginPromptDismissalMethod.appBackground)
  })
  useEffect(() => appState.onChange((state) => state === 'background' && leaveApp()), [])

  return {
    /** The sheet is closed, by whatever the reader did. */
    reportClosed: () => onRequestClose(false, method.current),
    /** The reader has pressed the sheet's button, which closes it. */
    noteCloseButton() {
      method.current = LoginPromptDismissalMethod.closeButton
    },
    followSignIn(signIn: Promise<void>) {
      runningSignIns.current += 1
      void signIn.finally(() => {
        runningSignIns.current -= 1
      })
    },
  }
}
