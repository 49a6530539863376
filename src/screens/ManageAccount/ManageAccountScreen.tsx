/*
 * Lists the reader's account details and the actions on them. The email is plain read-only text,
 * and the rows call back to the connector. Whether linkedAccount is set decides between showing
 * the provider and offering a password change, so a reader never sees both.
 */
import { useMemo } from 'react'
import { ScrollView, Text } from 'react-native'
import { AccountRow } from '@/components/account'
import {
  generateManageAccountStyles,
  toRowTheme,
  type ManageAccountTheme,
} from './ManageAccountScreen.styles'
import { OutlinedReadOnlyField } from './OutlinedReadOnlyField'

type ManageAccountScreenProps = {
  theme: ManageAccountTheme
  /**
   * While this is undefined, the field keeps its label but has no text.
   */
  email?: string
  /** Company whose account the reader signs in with, such as "Google". Undefined for a reader with a password. */
  linkedAccount?: string
  changePassword: () => void
  openNewsletters: () => void
  /**
   * The row gets this function as it is, and confirmation and error messages are handled inside
   * it.
   */
  deleteAccount: () => Promise<void>
}

export function ManageAccountScreen({
  theme,
  email,
  linkedAccount,
  changePassword,
  openNewsletters,
  deleteAccount,
}: ManageAccountScreenProps) {
  const styles = useMemo(() => generateManageAccountStyles(theme), [theme])
  // Memoized so that the rows get the same theme object until the theme changes.
  const rowTheme = useMemo(() => toRowTheme(theme), [theme])

  // The check is for undefined exactly, so even an empty name would hide the password row.
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <OutlinedReadOnlyField label="Registered Email" testID="registered-email" styles={styles}>
        <Text selectable style={styles.fieldText}>
          {email}
        </Text>
      </OutlinedReadOnlyField>
      {linkedAccount === undefined ? (
        <AccountRow title="Change Password" theme={rowTheme} onPress={changePassword} />
      ) : (
        <OutlinedReadOnlyField label="Linked Account" testID="linked-account" styles={styles}>
          <Text style={styles.fieldText}>{linkedAccount}</Text>
        </OutlinedReadOnlyField>
      )}
      <AccountRow title="Newsletter Preferences" theme={rowTheme} onPress={openNewsletters} />
      <AccountRow title="Delete Account" theme={rowTheme} onPress={deleteAccount} />
    </ScrollView>
  )
}
