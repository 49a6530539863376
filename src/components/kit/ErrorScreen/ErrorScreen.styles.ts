/*
 * Builds the styles of the error screen from fixed defaults and a theme in which everything is
 * optional.
 */
import { StyleSheet, type TextStyle } from 'react-native'
import { standardPalette } from '@/theme/standardPalette'

export type ErrorScreenTheme = {
  /**
   * Has no default: without it, the page sets no background colour.
   */
  containerbackGroundColor?: string
  titleText?: TextStyle
  headerText?: TextStyle
  bodyText?: TextStyle
  retryText?: TextStyle
  orText?: TextStyle
  checkSettingsText?: TextStyle
}

const { BLACK } = standardPalette

/**
 * The theme's text styles are spread last, so they override the defaults one property at a time.
 * For example, a `bodyText` of `{ fontSize: 16 }` changes the size but keeps the line height of
 * 30. A missing text style spreads as nothing. The title, `orText` and the settings link each lack
 * some defaults, such as a colour or a font size.
 */
export const generateErrorScreenStyles = (theme: ErrorScreenTheme) =>
  StyleSheet.create({
    page: { backgroundColor: theme.containerbackGroundColor },
    content: { paddingTop: 50, paddingHorizontal: 30 },
    title: { fontSize: 22, fontWeight: '600', marginBottom: 10, ...theme.titleText },
    header: { fontSize: 24, fontWeight: '500', color: BLACK, marginBottom: 18, ...theme.headerText },
    body: {
      fontSize: 18,
      fontWeight: '400',
      lineHeight: 30,
      color: BLACK,
      marginBottom: 30,
      ...theme.bodyText,
    },
    retryDescription: {
      fontSize: 18,
      fontWeight: '400',
      color: BLACK,
      marginBottom: 60,
      ...theme.retryText,
    },
    retryButton: { alignSelf: 'center', paddingHorizontal: 50, paddingVertical: 5, marginBottom: 15 },
    retryButtonText: { fontSize: 16 },
    orText: {
      fontWeight: '400',
      color: BLACK,
      textAlign: 'center',
      textTransform: 'uppercase',
      marginBottom: 15,
      ...theme.orText,
    },
    settingsLink: { fontWeight: '500', textAlign: 'center', ...theme.checkSettingsText },
  })
