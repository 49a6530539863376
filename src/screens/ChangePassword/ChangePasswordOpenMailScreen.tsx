import type { ComponentProps } from 'react'
import { FormButton } from '@/components/account'
import { CacheableSvgImage } from '@/components/kit/fileCache'
import type { selectChangePasswordOpenMailScreenStrings } from '@/data/strings'
import type { selectChangePasswordOpenMailScreenTheme } from '@/data/theme'
import { PasswordPage } from './PasswordPage'

type ChangePasswordOpenMailScreenProps = Pick<
  ComponentProps<typeof PasswordPage>,
  'stationLogo' | 'email'
> & {
  theme: ReturnType<typeof selectChangePasswordOpenMailScreenTheme>
  strings: ReturnType<typeof selectChangePasswordOpenMailScreenStrings>
  /** URL of the icon that shows an e-mail. */
  emailSvg: string
  openMailApp: () => Promise<void>
  /** Undefined for readers who sign in through another company, because they have no password at the station. */
  resend?: () => Promise<void>
}

/** Asks the reader to open the e-mail with the link for a new password, and can send this e-mail again. */
export const ChangePasswordOpenMailScreen = ({
  emailSvg,
  openMailApp,
  resend,
  ...page
}: ChangePasswordOpenMailScreenProps) => (
  <PasswordPage
    {...page}
    description={page.strings.openMailDescription}
    image={
      <CacheableSvgImage
        key={emailSvg}
        url={emailSvg}
        style={{ width: 96, height: 96, color: page.theme.stationLogoContainer.backgroundColor }}
      />
    }
  >
    <FormButton
      title={page.strings.openMailButtonText}
      containerStyle={page.theme.openMailButtonContainer}
      labelStyle={page.theme.openMailButtonLabel}
      onPress={openMailApp}
    />
    {resend && (
      <FormButton
        title={page.strings.resendButtonText}
        containerStyle={{ ...page.theme.resendButtonContainer, borderWidth: 1 }}
        labelStyle={page.theme.resendButtonLabel}
        onPress={resend}
      />
    )}
  </PasswordPage>
)
