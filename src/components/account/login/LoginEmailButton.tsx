/*
 * Runs the email sign-in through Auth0 and reports each stage to analytics. A press logs the click
 * and the start before the sign-in page opens; only a successful return stores the sign-in, logs
 * the success, closes the sheet and shows a message. `SignInButton` draws the button and runs the
 * function that `useEmailSignIn` returns.
 */
import { CacheableSvgImage } from '@/components/kit/fileCache'
import { selectLoginConfig } from '@/config'
import { selectBaseUrl } from '@/data/config'
import { useAppSelector } from '@/data/hooks'
import {
  AuthenticationProvider,
  IdentityPromptType,
  reportAuthSuccess,
  sendAuthStartAnalytics,
  sendLoginCtaTextClickAnalytics,
} from '@/data/loginAnalytics'
import { getAuthReturnUrl, isAuthLoginUserCancellation, loginWithAuth0 } from '@/data/signIn'
import { selectLoginActionSource } from '@/data/user'
import { useIdentity } from '@/platform/identity'
import { completeSignIn } from './completeSignIn'
import { SignInButton } from './SignInButton'
import type { SignInButtonProps } from './SignInButtonProps'
import { showSignInFailureSnackbar, showSignInSuccessSnackbar } from './signInSnackBars'

const TITLE = 'Continue with Email'

function useEmailSignIn({ stationId, onBottomSheetDismiss }: SignInButtonProps) {
  const { user, authorize } = useIdentity()
  const actionSource = useAppSelector(selectLoginActionSource) ?? ''
  const baseUrl = useAppSelector(selectBaseUrl)

  return async () => {
    const auth = { stationId, authenticationProvider: AuthenticationProvider.email, actionSource }
    sendLoginCtaTextClickAnalytics({
      ...auth,
      identityPromptType: IdentityPromptType.appLoginDrawer,
      clickText: TITLE,
    })
    sendAuthStartAnalytics(auth)
    try {
      await loginWithAuth0({ authorize, userEmail: user?.email, returnTo: getAuthReturnUrl() })
    } catch (error) {
      // A reader who cancels gets no message. In both cases the function returns without closing
      // the sheet, so another method or attempt stays possible.
      if (!isAuthLoginUserCancellation(error)) showSignInFailureSnackbar()
      return
    }
    // No email is passed, so `completeSignIn` skips `updateUID`. The success report below is not
    // awaited, and a slow request cannot delay the closing of the sheet.
    await completeSignIn()
    void reportAuthSuccess({ ...auth, baseUrl })
    onBottomSheetDismiss?.(true)
    showSignInSuccessSnackbar()
  }
}

/** Button that opens the station's own sign-in page. */
export function LoginEmailButton(props: SignInButtonProps) {
  const iconUrl = useAppSelector(selectLoginConfig).icons.email
  return (
    <SignInButton
      {...props}
      title={TITLE}
      signIn={useEmailSignIn(props)}
      renderIcon={(color) =>
        iconUrl && <CacheableSvgImage key={iconUrl} url={iconUrl} style={{ width: 14, height: 14, color }} />
      }
    />
  )
}
