/*
 * Fills the shared `PasswordPage` with the text and the single button of the first step. Theme,
 * strings, logo and address pass straight through to that layout.
 */
import type { ComponentProps } from 'react'
import { FormButton } from '@/components/account'
import type { selectChangePasswordScreenStrings } from '@/data/strings'
import type { selectChangePasswordScreenTheme } from '@/data/theme'
import { PasswordPage } from './PasswordPage'

type ChangePasswordScreenProps = Pick<ComponentProps<typeof PasswordPage>, 'stationLogo' | 'email'> & {
  theme: ReturnType<typeof selectChangePasswordScreenTheme>
  strings: ReturnType<typeof selectChangePasswordScreenStrings>
  /**
   * Handed to `FormButton` as it is, so the button receives the promise and also its rejection.
   */
  confirm: () => Promise<void>
}

/** First step of a password change. The button sends the reader a link for choosing a new password. */
export const ChangePasswordScreen = ({ confirm, ...page }: ChangePasswordScreenProps) => (
  <PasswordPage {...page} description={page.strings.confirmButtonDescription}>
    <FormButton
      title={page.strings.confirmButtonText}
      containerStyle={page.theme.confirmButtonContainer}
      labelStyle={page.theme.confirmButtonLabel}
      onPress={confirm}
    />
  </PasswordPage>
)
