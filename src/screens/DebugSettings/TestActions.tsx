/*
 * Offers a column of buttons that each start one function directly, through the store, the
 * navigation or a platform service. The sign-in drawers are opened by the parent through
 * `showLoginSheet`, whereas the login bottom sheet is made visible through the store. The one
 * result kept here is the channel id, which appears as text below the buttons.
 */
import { useState } from 'react'
import { LoginType } from '@/components/account/login'
import { setLoginBottomSheetVisible } from '@/data/app'
import { resetDebugState } from '@/data/debug'
import { useAppDispatch } from '@/data/hooks'
import { ModalTypes, setCurrentModalType, setModalVisible } from '@/data/modal'
import { ERRORS, toError } from '@/lib/errors'
import { NavigateToWebviewScreen, SCREENS, useAppNavigation } from '@/navigation'
import { crashReporter, reportError } from '@/platform/crashReporter'
import { googleSignIn } from '@/platform/googleSignIn'
import { useIdentity } from '@/platform/identity'
import { pushSdk } from '@/platform/push'
import { ChannelId } from './ChannelId'
import { TestButton } from './TestButton'

const SAMPLE_PAGE = 'https://example.com'

/**
 * Resolves to text that is not empty in both cases: the id or "Not available" on success, the
 * error message or a general one on rejection. The caller can therefore treat any result as
 * something to show.
 */
const fetchChannelId = () =>
  pushSdk.getChannelId().then(
    (id) => id || 'Not available',
    (error) => toError(error).message || 'Failed to get channel ID',
  )

/** Buttons for developers. Each button tests one function of the app, such as an error report or the sign-in. */
export function TestActions({ showLoginSheet }: { showLoginSheet: (loginType: LoginType) => void }) {
  const navigation = useAppNavigation()
  const dispatch = useAppDispatch()
  // The credentials button just runs this call: the result is dropped and a rejection is
  // swallowed, so nothing changes on this screen.
  const { getCredentials } = useIdentity()
  // Also serves as the toggle: while text is shown, the next press clears it without asking the
  // push service, and the press after that fetches it again.
  const [channelId, setChannelId] = useState<string>()

  // Sets the type before the visibility, so that the modal is not marked visible while the store
  // still holds an earlier type.
  const showSampleModal = () => {
    dispatch(setCurrentModalType(ModalTypes.SAMPLE))
    dispatch(setModalVisible(true))
  }

  return (
    <>
      <TestButton
        title="Show Sample Webview"
        onPress={() => NavigateToWebviewScreen(navigation, SAMPLE_PAGE)}
      />
      <TestButton title="Show Sample Modal" onPress={showSampleModal} />
      <TestButton title="Clear All Debug Settings" onPress={() => void dispatch(resetDebugState())} />
      <TestButton title="Crash App" onPress={() => crashReporter().crash()} />
      <TestButton
        title="Test recordError Crash"
        onPress={() => reportError(new Error('A test of the error reports'), ERRORS.TEST)}
      />
      <TestButton
        title="View Remote Config"
        onPress={() => navigation.navigate(SCREENS.REMOTE_CONFIG_VIEW)}
      />
      <TestButton title="Google Sign In Test" onPress={googleSignIn.signIn} />
      <TestButton
        title="Show Airship Channel ID"
        onPress={async () => setChannelId(channelId ? undefined : await fetchChannelId())}
      />
      <TestButton
        title="Test Login Bottom Sheet"
        onPress={() => dispatch(setLoginBottomSheetVisible(true))}
      />
      <TestButton title="Test General Login Drawer (Apple)" onPress={() => showLoginSheet(LoginType.Apple)} />
      <TestButton
        title="Test General Login Drawer (Google)"
        onPress={() => showLoginSheet(LoginType.Google)}
      />
      <TestButton title="Test Get Credentials" onPress={() => getCredentials().catch(() => {})} />
      {!!channelId && <ChannelId text={channelId} />}
    </>
  )
}
