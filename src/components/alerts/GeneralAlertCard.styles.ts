/*
 * Turns the colors of the theme into the style sheet of an alert card, which has an image on the
 * left and a column with title and link on the right.
 */
import { StyleSheet } from 'react-native'
import type { selectGeneralAlertCardTheme } from '@/data/theme'

type CardTheme = ReturnType<typeof selectGeneralAlertCardTheme>

/**
 * The minimum height of 128 is the image's 96 plus the padding of 16 above and below it.
 */
export const generateGeneralAlertCardStyles = (theme: CardTheme) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      minHeight: 128,
      padding: 16,
      gap: 10,
      backgroundColor: theme.backgroundColor,
    },
    image: { width: 96, height: 96, borderRadius: 5 },
    column: { flex: 1, justifyContent: 'space-between' },
    title: { color: theme.regularTextColor, fontSize: 16, lineHeight: 20, fontWeight: '600' },
    link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', gap: 2 },
    linkText: {
      flexShrink: 1,
      color: theme.linkColor,
      fontSize: 10,
      fontWeight: '700',
      textTransform: 'uppercase',
    },
  })
