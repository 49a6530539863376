import { selectStationLogoImageUrl, selectUserRegistrationAssets } from '@/config'
import { useAppSelector } from '@/data/hooks'
import { selectChangePasswordOpenMailScreenStrings } from '@/data/strings'
import { selectChangePasswordOpenMailScreenTheme } from '@/data/theme'
import { useIsSSO, useOwnAccount, useOwnEmail } from '@/data/user'
import { openUrl } from '@/platform/openUrl'
import { ChangePasswordOpenMailScreen } from './ChangePasswordOpenMailScreen'
import { usePasswordPoll } from './usePasswordPoll'
import { useResendEmail } from './useResendEmail'

/** A browser can only ask for a new mail; the phone's `AppActivity` takes this for the inbox. */
const openMailApp = () => openUrl('mailto:')

export function ConnectedChangePasswordOpenMailScreen() {
  const email = useOwnEmail()
  const resend = useResendEmail(email)
  usePasswordPoll(useOwnAccount())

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
