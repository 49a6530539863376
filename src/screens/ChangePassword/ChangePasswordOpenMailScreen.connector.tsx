import { selectStationLogoImageUrl, selectUserRegistrationAssets } from '@/config'
import { useAppSelector } from '@/data/hooks'
import { selectChangePasswordOpenMailScreenStrings } from '@/data/strings'
import { selectChangePasswordOpenMailScreenTheme } from '@/data/theme'
import { useIsSSO, useOwnAccount, useOwnEmail } from '@/data/user'
import { openMailApp } from '@/platform/mailApp'
import { ChangePasswordOpenMailScreen } from './ChangePasswordOpenMailScreen'
import { usePasswordPoll } from './usePasswordPoll'
import { useResendEmail } from './useResendEmail'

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
