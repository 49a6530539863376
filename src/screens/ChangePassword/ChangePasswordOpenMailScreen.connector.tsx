import { selectStationLogoImageUrl, selectUserRegistrationAssets, useFlag } from '@/config'
import { useAppSelector } from '@/data/hooks'
import { selectChangePasswordOpenMailScreenStrings } from '@/data/strings'
import { selectChangePasswordOpenMailScreenTheme } from '@/data/theme'
import { useIsSSO, useOwnAccount } from '@/data/user'
import { openUrl } from '@/platform/openUrl'
import { ChangePasswordOpenMailScreen } from './ChangePasswordOpenMailScreen'
import { usePasswordPoll } from './usePasswordPoll'
import { useResendEmail } from './useResendEmail'

const openMailApp = () => void openUrl('mailto:').catch(() => {})

export function ConnectedChangePasswordOpenMailScreen() {
  const account = useOwnAccount()
  const resend = useResendEmail(account?.email)
  usePasswordPoll(account)

  return (
    <ChangePasswordOpenMailScreen
      theme={useAppSelector(selectChangePasswordOpenMailScreenTheme)}
      strings={useAppSelector(selectChangePasswordOpenMailScreenStrings)}
      stationLogo={useFlag(selectStationLogoImageUrl)}
      emailSvg={useFlag(selectUserRegistrationAssets).emailSvg}
      email={account?.email}
      openMailApp={openMailApp}
      resend={useIsSSO() ? undefined : resend}
    />
  )
}
