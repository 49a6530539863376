/*
 * Builds the style sheet of an ad's frame from a partial theme and two layout flags.
 */
import { StyleSheet } from 'react-native'
import { standardPalette } from '@/theme/standardPalette'

export type AdCardTheme = { backgroundColor?: string; bottomLineColor?: string; fontColor?: string }

/**
 * Each call makes a new sheet, so `AdCard` memoizes the result by theme and flags. A theme colour
 * replaces its default unless it is null or undefined.
 */
export const generateAdCardStyles = (
  theme: AdCardTheme,
  showBorderBottom: boolean,
  textBottomMargin: boolean,
) =>
  StyleSheet.create({
    card: {
      paddingTop: 20,
      paddingBottom: 36,
      backgroundColor: theme.backgroundColor ?? '#FFF',
      borderBottomWidth: showBorderBottom ? 1 : 0,
      borderBottomColor: theme.bottomLineColor ?? '#EAEDF0',
    },
    label: {
      color: theme.fontColor ?? standardPalette.GREY_800,
      fontSize: 10,
      lineHeight: 12,
      fontWeight: '600',
      textTransform: 'uppercase',
      textAlign: 'center',
      paddingBottom: 4,
      marginBottom: textBottomMargin ? 12 : 0,
    },
    ad: { alignItems: 'center' },
  })
