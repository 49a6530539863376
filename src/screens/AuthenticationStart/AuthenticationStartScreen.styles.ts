/*
 * Builds the styles of the welcome screen from its theme. Layout and text sizes are set here, and
 * theme values are spread after them, so the theme wins where both set the same property.
 */
import { StyleSheet } from 'react-native'
import { standardPalette } from '@/theme/standardPalette'
import type { selectAuthenticationStartScreenTheme } from '@/data/theme'

export type AuthenticationStartTheme = ReturnType<typeof selectAuthenticationStartScreenTheme>

/**
 * A missing or empty `logo.foreground` gives a white logo. `flexGrow` lets short content fill the
 * page and sit in its middle, while longer content can still scroll.
 */
export const generateAuthenticationStartStyles = ({
  container,
  text,
  logo,
  skipText,
}: AuthenticationStartTheme) =>
  StyleSheet.create({
    page: { flex: 1, ...container },
    content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 24 },
    title: { fontSize: 28, lineHeight: 36, fontWeight: '700', textAlign: 'center', ...text },
    logo: { width: 260, height: 62, color: logo.foreground || standardPalette.WHITE },
    lines: { marginTop: 20, fontSize: 18, lineHeight: 26, textAlign: 'center', ...text },
    benefits: { gap: 12, marginVertical: 16 },
    benefit: { flexDirection: 'row', alignItems: 'center', gap: 12 },
    benefitText: { flexShrink: 1, fontSize: 16, lineHeight: 22, ...text },
    skip: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 24 },
    skipText: { fontSize: 16, fontWeight: '600', ...skipText },
  })
