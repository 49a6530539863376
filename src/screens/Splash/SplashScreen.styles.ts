/*
 * Builds the splash screen's styles from the theme's background and the bottom inset, which is
 * added as padding to keep the centred content above it.
 */
import { StyleSheet } from 'react-native'

export type SplashTheme = { backgroundColor: string; logoColor: string }

export const generateSplashScreenStyles = (theme: SplashTheme, bottomInset: number) =>
  StyleSheet.create({
    screen: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      paddingBottom: bottomInset,
      backgroundColor: theme.backgroundColor,
    },
    content: { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' },
  })
