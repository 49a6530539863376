/*
 * Turns the navigator colours of a theme into header styles, and builds them again only when the
 * theme object changes, so a caller that creates a new object in each render gains nothing from
 * the memo.
 */
import { useMemo } from 'react'
import { StyleSheet } from 'react-native'
import type { ApplicationTheme } from '@/theme/ApplicationTheme'

type NavigatorColors = ApplicationTheme['navigator']
/**
 * Only `iconColor` becomes optional. Without it, the logo is white.
 */
export type NavigatorTheme = Omit<NavigatorColors, 'iconColor'> & Partial<NavigatorColors>

const generateHeaderStyles = ({ backgroundColor, closeButtonColor, iconColor }: NavigatorTheme) =>
  StyleSheet.create({
    logo: { color: iconColor ?? '#FFF' },
    backButton: { fontSize: 32, color: closeButtonColor },
    screenTitle: { fontSize: 20, fontWeight: 'bold', color: closeButtonColor },
    headerStyle: {
      backgroundColor,
      borderBottomWidth: 0,
      borderBottomColor: 'transparent',
      shadowColor: 'transparent',
      elevation: 0,
    },
  })

/** Header styles for screens that cover the tabs. */
export const useHeaderStyles = (theme: NavigatorTheme) => useMemo(() => generateHeaderStyles(theme), [theme])
