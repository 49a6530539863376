/*
 * Turns a theme and the window width into the style sheet of a dialog frame. The card's width
 * comes from the window and the logo's width from the card, so both change when the window does.
 */
import { StyleSheet } from 'react-native'

/** Missing, empty and zero values are replaced by defaults. */
export type ModalTheme = {
  backgroundColor?: string
  /**
   * Fills the card and its content area. The text has its own colours, `titleFontColor` and
   * `bodyFontColor`.
   */
  foregroundColor?: string
  borderRadius?: number
  stationLogoBackgroundColor?: string
  stationLogoColor?: string
  titleFontSize?: number
  titleFontColor?: string
  bodyFontSize?: number
  bodyFontColor?: string
}

const LOGO_BOX_HEIGHT = 56
/**
 * Used as the card's padding and again in the logo's width, which must subtract it on both sides.
 */
const CARD_PADDING = 10

export function generateUiParentModalStyles(theme: ModalTheme = {}, windowWidth: number) {
  // In a window 400 wide, the card is 340 wide. Its padding leaves 320, and the logo takes 46% of
  // that, about 147.
  const cardWidth = windowWidth * 0.85
  const foregroundColor = theme.foregroundColor || '#0C3B94'
  const borderRadius = theme.borderRadius || 15

  return StyleSheet.create({
    background: {
      flex: 1,
      alignSelf: 'stretch',
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: theme.backgroundColor || '#072665',
    },
    foreground: {
      width: cardWidth,
      maxHeight: '90%',
      padding: CARD_PADDING,
      borderRadius,
      backgroundColor: foregroundColor,
    },
    stationLogoBox: {
      height: LOGO_BOX_HEIGHT,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius,
      backgroundColor: theme.stationLogoBackgroundColor || '#072665',
    },
    stationLogo: {
      width: (cardWidth - 2 * CARD_PADDING) * 0.46,
      height: LOGO_BOX_HEIGHT,
      color: theme.stationLogoColor || '#FFF',
    },
    scrollArea: { flexGrow: 0 },
    title: {
      marginTop: 30,
      textAlign: 'center',
      fontSize: theme.titleFontSize || 24,
      fontWeight: '600',
      color: theme.titleFontColor || '#FFF',
    },
    body: {
      marginTop: 20,
      textAlign: 'center',
      fontSize: theme.bodyFontSize || 18,
      fontWeight: '500',
      color: theme.bodyFontColor || '#FFF',
    },
    content: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      margin: 20,
      backgroundColor: foregroundColor,
    },
  })
}
