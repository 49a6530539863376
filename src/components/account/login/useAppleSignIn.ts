/*
 * Runs the Apple sign-in behind a button: it reports the press, opens the system's dialog,
 * exchanges the credential for an access token, and then checks whether the account must be
 * merged. Without a merge, the sign-in completes at once; otherwise the callbacks of the merge
 * page complete it or clear the credentials. A flag in the store marks the attempt as running, and
 * whichever path ends the attempt has to lower it. Errors from these steps arrive in one `catch`
 * block, which shows no message if the reader cancelled.
 */
import { selectLoginBottomSheetIsAutoPrompt } from '@/data/app'
import { selectBaseUrl } from '@/data/config'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import {
  ActionSource,
  AuthenticationProvider,
  AuthFailureOutcome,
  AuthSuccessOutcome,
  IdentityPromptType,
  reportAuthFailure,
  reportAuthSuccess,
  sendAuthStartAnalytics,
  sendLoginCtaTextClickAnalytics,
} from '@/data/loginAnalytics'
import { checkMergeStatus } from '@/data/profile'
import {
  getAppleSignInProfileFromSecureStore,
  isAuthLoginUserCancellation,
  loginWithApple,
} from '@/data/signIn'
import { selectLoginActionSource, setAppleLoginFlowInProgress } from '@/data/user'
import { requestAppleSignIn, type AppleCredential } from '@/platform/appleSignIn'
import { useIdentity } from '@/platform/identity'
import { completeSignIn } from './completeSignIn'
import { openMergePage } from './openMergePage'
import type { SignInButtonProps } from './SignInButtonProps'
import { showSignInFailureSnackbar, showSignInSuccessSnackbar } from './signInSnackBars'

/**
 * Apple sends the name and e-mail address only at the first sign-in. If they are missing, returns the copy that was
 * stored on this device.
 */
async function readStoredProfile({ email, fullName }: AppleCredential) {
  // One part of the name is enough: an e-mail address with only a family name skips the store, but
  // an address without any name still reads it.
  if (email && (fullName?.givenName || fullName?.familyName)) return null
  // A failed read counts as no stored profile, so it can't stop the sign-in.
  return getAppleSignInProfileFromSecureStore().catch(() => null)
}

/**
 * Returns a function that signs in with the system's dialog. Until it is clear whether the new account must be merged
 * with an existing account, the whole app shows the reader as signed out.
 */
export function useAppleSignIn({ stationId, onBottomSheetDismiss }: SignInButtonProps, clickText: string) {
  const { authorizeWithExchangeNativeSocial, clearCredentials } = useIdentity()
  const dispatch = useAppDispatch()
  const isAutoPrompt = useAppSelector(selectLoginBottomSheetIsAutoPrompt)
  const loginActionSource = useAppSelector(selectLoginActionSource)
  const baseUrl = useAppSelector(selectBaseUrl)

  const auth = {
    stationId,
    authenticationProvider: AuthenticationProvider.apple,
    actionSource: isAutoPrompt ? ActionSource.appleQuickPrompt : (loginActionSource ?? ''),
  }
  const setIsRunning = (isRunning: boolean) => dispatch(setAppleLoginFlowInProgress(isRunning))

  // The sheet closes here without `true`, because the reader has not decided yet. `onLinked` calls
  // the same callback again with `true`.
  const askToMerge = (mergePageUrl: string, email: string | undefined) => {
    onBottomSheetDismiss?.()
    openMergePage(mergePageUrl, {
      async onLinked() {
        await completeSignIn(email)
        void reportAuthSuccess({ ...auth, baseUrl, outcome: AuthSuccessOutcome.accountLinked })
        setIsRunning(false)
        showSignInSuccessSnackbar()
        onBottomSheetDismiss?.(true)
      },
      async onDeclined() {
        // An access token has already been obtained by now, so declining has to drop the
        // credentials. A failure to clear them is ignored, so that the flag is lowered anyway.
        await clearCredentials().catch(() => {})
        setIsRunning(false)
      },
    })
  }

  return async () => {
    sendLoginCtaTextClickAnalytics({
      ...auth,
      identityPromptType: isAutoPrompt
        ? IdentityPromptType.appleQuickPrompt
        : IdentityPromptType.appLoginDrawer,
      clickText,
    })
    sendAuthStartAnalytics(auth)

    // Report only the first failure after each press.
    let hasReportedFailure = false
    const reportFailure = (failure: { outcome?: string; error?: unknown }) => {
      if (!hasReportedFailure) reportAuthFailure({ ...auth, ...failure })
      hasReportedFailure = true
    }

    try {
      const appleCredential = await requestAppleSignIn()
      const storedProfile = await readStoredProfile(appleCredential)
      const hadMatchingStoredProfile = storedProfile?.appleUserId === appleCredential.user
      // The stored address counts only if it belongs to the same Apple user. If Apple returns no
      // address and the store holds one for another user, `email` is undefined.
      const email = appleCredential.email || (hadMatchingStoredProfile && storedProfile.email) || undefined
      // A missing address doesn't stop the sign-in, but it uses up the one report for this press:
      // a later error in the same attempt is not reported.
      if (!email) reportFailure({ outcome: AuthFailureOutcome.deletedAppleAccountEmailFailure })

      setIsRunning(true)
      const { accessToken } = await loginWithApple({
        authorizeWithExchangeNativeSocial,
        appleCredential,
        storedProfile,
      })
      if (!accessToken) {
        setIsRunning(false)
        reportFailure({ outcome: AuthFailureOutcome.emptyAccessToken })
        showSignInFailureSnackbar()
        return
      }

      // If the check itself fails, `merge` is undefined and the sign-in goes on as if no merge
      // were required.
      const merge = await checkMergeStatus(accessToken, baseUrl).catch(() => undefined)
      // The flag stays raised on this path until a callback of the merge page lowers it.
      if (merge?.mergeRequired && merge.mergePageUrl) return askToMerge(merge.mergePageUrl, email)

      await completeSignIn(email)
      const appleHint = { hadMatchingStoredProfile, appleReturnedEmail: Boolean(appleCredential.email) }
      void reportAuthSuccess({ ...auth, baseUrl, appleHint })
      setIsRunning(false)
      onBottomSheetDismiss?.(true)
      showSignInSuccessSnackbar()
    } catch (error) {
      setIsRunning(false)
      reportFailure({ error })
      if (!isAuthLoginUserCancellation(error)) showSignInFailureSnackbar()
    }
  }
}
