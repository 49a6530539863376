/*
 * Merges the fixed layout of the settings with the colors and text styles of a theme, into one
 * style sheet that the settings components receive as `styles`.
 */
import { StyleSheet, type ColorValue, type TextStyle, type ViewStyle } from 'react-native'

type SettingsTheme = {
  backgroundColor: ColorValue
  section: ViewStyle
  title: TextStyle
  description: TextStyle
  toggleLabel: TextStyle
}

export type SettingsStyles = ReturnType<typeof generateSettingsStyles>

/**
 * The theme is spread last, so it wins over the defaults: a theme title with `fontSize: 24`
 * replaces the 20.
 */
export const generateSettingsStyles = (theme: SettingsTheme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: theme.backgroundColor },
    content: { gap: 20, padding: 20 },
    section: { gap: 12, padding: 20, borderWidth: 1, borderRadius: 20, ...theme.section },
    title: { fontSize: 20, lineHeight: 28, fontWeight: '500', ...theme.title },
    field: { gap: 16 },
    description: { fontSize: 14, lineHeight: 20, ...theme.description },
    toggleLabel: theme.toggleLabel,
  })
