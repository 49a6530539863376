/*
 * Lays out the page that both steps of the password change share: a band with the logo, then the
 * heading, the address and the explanations. The steps differ in what they pass in, namely
 * `description`, an optional `image` and the buttons as `children`. The page only displays these
 * and holds no state.
 */
import { useMemo, type ReactNode } from 'react'
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { CacheableSvgImage } from '@/components/kit/fileCache'
import type { selectChangePasswordOpenMailScreenTheme, selectChangePasswordScreenTheme } from '@/data/theme'

/**
 * Code here can read only the fields that both themes have. A field needed by one step, such as
 * the style of its button, is used by that step's own screen.
 */
type Theme =
  | ReturnType<typeof selectChangePasswordScreenTheme>
  | ReturnType<typeof selectChangePasswordOpenMailScreenTheme>

type PasswordPageProps = {
  theme: Theme
  stationLogo: string
  strings: { changePasswordHeader: string; passwordResetDescription: string }
  /** Address to which the link for a new password is sent. */
  email?: string
  /** Text below the e-mail address. */
  description: string
  /** Image above the heading. */
  image?: ReactNode
  /** Buttons at the end of the page. */
  children: ReactNode
}

/** Layout of both steps of the password change. */
export function PasswordPage({
  theme,
  stationLogo,
  strings,
  email,
  description,
  image,
  children,
}: PasswordPageProps) {
  const styles = useMemo(() => generatePasswordPageStyles(theme), [theme])
  // The inset pads the content and not the scroll view. The page thus reaches the bottom edge of
  // the screen, yet the last button can be scrolled clear of the system's bar.
  const { bottom: paddingBottom } = useSafeAreaInsets()
  return (
    <ScrollView style={styles.page} contentContainerStyle={{ paddingBottom }}>
      <View style={styles.band}>
        <CacheableSvgImage key={stationLogo} url={stationLogo} style={styles.logo} />
      </View>
      <View style={styles.body}>
        {image}
        <Text accessibilityRole="header" style={styles.header}>
          {strings.changePasswordHeader}
        </Text>
        <Text style={styles.description}>{strings.passwordResetDescription}</Text>
        <Text selectable style={styles.email}>
          {email}
        </Text>
        <Text style={styles.description}>{description}</Text>
        {children}
      </View>
    </ScrollView>
  )
}

/**
 * Spread order decides who wins. In `header`, `description` and `email`, the centring comes after
 * the theme and can't be overridden, while `band` lets the theme replace its padding. On wide
 * screens `body` stops at 360, which leaves 360 - 2 × 24 = 312 for the text and buttons.
 */
const generatePasswordPageStyles = (theme: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: theme.backgroundColor },
    band: { alignItems: 'center', paddingVertical: 20, ...theme.stationLogoContainer },
    logo: { width: 180, height: 43, color: theme.stationLogoColor },
    body: {
      alignSelf: 'center',
      alignItems: 'center',
      gap: 16,
      width: '100%',
      maxWidth: 360,
      paddingHorizontal: 24,
      paddingVertical: 32,
    },
    header: { ...theme.header, textAlign: 'center' },
    description: { ...theme.description, lineHeight: 18, textAlign: 'center' },
    email: { maxWidth: '100%', ...theme.emailText, textAlign: 'center' },
  })
