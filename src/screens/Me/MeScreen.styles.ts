/*
 * Turns the station's Me theme into the style sheets of the tab: one for the scrolling page with
 * its rows, one for the profile block above them. Both are plain functions of the theme, and the
 * components memoize the result so that a sheet is rebuilt only with a new theme.
 */
import { StyleSheet } from 'react-native'
import type { selectMeScreenTheme } from '@/data/theme'

export type MeScreenTheme = ReturnType<typeof selectMeScreenTheme>

/**
 * The theme is spread after the fixed size, so a width or height in `theme.leftIcon` would win
 * over 24.
 */
export const generateMeScreenStyles = (theme: MeScreenTheme) =>
  StyleSheet.create({
    scrollView: { flex: 1, backgroundColor: theme.container.backgroundColor },
    container: { gap: 12, padding: 16, paddingBottom: 40 },
    leftIcon: { width: 24, height: 24, ...theme.leftIcon },
  })

/**
 * LogIn and LoggedIn both use this sheet, and ProfileLink needs `signInButton` and `signInText`
 * from it. The picture's radius of 45 is half of its 90 pixels, which makes it round.
 */
export const generateProfileStyles = (theme: MeScreenTheme) =>
  StyleSheet.create({
    container: {
      alignItems: 'center',
      gap: 4,
      paddingTop: 24,
      paddingBottom: 12,
      paddingHorizontal: 16,
      borderBottomWidth: 1,
      borderBottomColor: theme.container.borderBottomColor,
    },
    loggedInGravatar: { width: 90, height: 90, borderRadius: 45, marginBottom: 8 },
    profileIcon: theme.profileIcon,
    bodyTextLine1: {
      maxWidth: '100%',
      fontSize: 24,
      lineHeight: 32,
      fontWeight: '600',
      textAlign: 'center',
      ...theme.bodyTextLine1,
    },
    bodyTextLine2: {
      maxWidth: '100%',
      fontSize: 14,
      lineHeight: 20,
      fontWeight: '700',
      textAlign: 'center',
      ...theme.bodyTextLine2,
    },
    bodyTextLine3: { fontSize: 14, lineHeight: 20, textAlign: 'center', ...theme.bodyTextLine3 },
    signInButton: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
    signInText: { fontSize: 16, fontWeight: '600', textAlign: 'center', ...theme.signInText },
  })
