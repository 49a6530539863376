/*
 * Shows the page that a reader sees after asking to delete an account: which address the request
 * was for, which data will go, and a button to close the page. It keeps no state of its own. Texts
 * are fixed here, while colours come from the theme, and `close` decides where the reader goes
 * next.
 */
import { useMemo } from 'react'
import { ScrollView, StyleSheet, Text } from 'react-native'
import { Button } from '@/components/kit/buttons'
import type { selectAccountDeletedScreenTheme } from '@/data/theme'

type Theme = ReturnType<typeof selectAccountDeletedScreenTheme>

type AccountDeletedScreenProps = {
  theme: Theme
  /**
   * When undefined, the line for the address stays empty and the rest of the page still shows.
   */
  email?: string
  close: () => void
}

/** Confirms to the reader that the account is being deleted. */
export function AccountDeletedScreen({ theme, email, close }: AccountDeletedScreenProps) {
  const styles = useMemo(() => generateAccountDeletedStyles(theme), [theme])
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Text accessibilityRole="header" style={styles.title}>
        Account Delete Requested
      </Text>
      <Text style={styles.text}>
        A request to delete account using the following email has been submitted:
      </Text>
      <Text style={[styles.text, styles.email]}>{email}</Text>
      <Text style={styles.text}>The data stored on our servers will be deleted within 30 days:</Text>
      <Text style={styles.list}>{'• First Name\n• Last Name\n• Email Address'}</Text>
      <Button authentication title="Close" containerStyle={styles.button} onPress={close} />
    </ScrollView>
  )
}

/**
 * Theme values are spread last, so they win over the sizes and weights written here. `email` is
 * laid over `text` in the page, so its bold weight wins even over the theme's.
 */
const generateAccountDeletedStyles = ({ container, text }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, ...container },
    content: { alignItems: 'center', gap: 20, paddingHorizontal: 24, paddingVertical: 40 },
    title: { fontSize: 24, lineHeight: 32, fontWeight: '700', textAlign: 'center', ...text },
    text: { fontSize: 18, lineHeight: 26, textAlign: 'center', ...text },
    email: { maxWidth: '100%', fontWeight: '700' },
    list: { marginBottom: 12, fontSize: 18, lineHeight: 28, ...text },
    button: { width: '100%' },
  })
