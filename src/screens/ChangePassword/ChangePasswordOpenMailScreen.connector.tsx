/*
 * Connects the second step of the password change, where the reader is sent to the inbox, to the
 * store. While this screen is mounted, it also runs `usePasswordPoll` for the reader's own
 * account.
 */
import { selectStationLogoImageUrl, selectUserRegistrationAssets } from '@/config'
import { useAppSelector } from '@/data/hooks'
import { selectChangePasswordOpenMailScreenStrings } from '@/data/strings'
import { selectChangePasswordOpenMailScreenTheme } from '@/data/theme'
import { useIsSSO, useOwnAccount, useOwnEmail } from '@/data/user'
import { openUrl } from '@/platform/openUrl'
import { ChangePasswordOpenMailScreen } from './ChangePasswordOpenMailScreen'
import { usePasswordPoll } from './usePasswordPoll'
import { useResendEmail } from './useResendEmail'

/**
 * On Android, `AppActivity` opens the inbox for a "mailto:" URL without a recipient. Browsers can only open a new
 * e-mail.
 */
const openMailApp = () => openUrl('mailto:')

export function ConnectedChangePasswordOpenMailScreen() {
  const email = useOwnEmail()
  const resend = useResendEmail(email)
  usePasswordPoll(useOwnAccount())

  // For single sign-on, `resend` is passed as undefined, which removes the second button. The
  // choice is made here and not around `useResendEmail`, because React needs the same hooks to run
  // on every render.
  return (
    <ChangePasswordOpenMailScreen
      theme={useAppSelector(selectChangePasswordOpenMailScreenTheme)}
      strings={useAppSelector(selectChangePasswordOpenMailScreenStrings)}
      stationLogo={useAppSelector(selectStationLogoImageUrl)}
      emailSvg={useAppSelector(selectUserRegistrationAssets).emailSvg}
      email={email}
      openMailApp={openMailApp}
      resend={useIsSSO() ? undefined : resend}
    />
  )
}
