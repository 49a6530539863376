/*
 * Connects the first step of the password change to the store, sends the e-mail with the link, and
 * then opens the second step.
 */
import { selectStationLogoImageUrl } from '@/config'
import { useAppSelector } from '@/data/hooks'
import { selectChangePasswordScreenStrings } from '@/data/strings'
import { selectChangePasswordScreenTheme } from '@/data/theme'
import { useOwnEmail } from '@/data/user'
import { SCREENS, useAppNavigation } from '@/navigation'
import { ChangePasswordScreen } from './ChangePasswordScreen'
import { sendResetEmail } from './sendResetEmail'

export function ConnectedChangePasswordScreen() {
  const navigation = useAppNavigation()
  const email = useOwnEmail()

  // `sendResetEmail` throws if the account has no address. The second step then stays closed, and
  // the rejected promise goes to the caller, which is the button.
  const confirm = async () => {
    await sendResetEmail(email)
    // The reader may have left this screen while the e-mail was being sent.
    if (navigation.isFocused()) navigation.navigate(SCREENS.CHANGE_PASSWORD_OPEN_MAIL)
  }

  return (
    <ChangePasswordScreen
      theme={useAppSelector(selectChangePasswordScreenTheme)}
      strings={useAppSelector(selectChangePasswordScreenStrings)}
      stationLogo={useAppSelector(selectStationLogoImageUrl)}
      email={email}
      confirm={confirm}
    />
  )
}
