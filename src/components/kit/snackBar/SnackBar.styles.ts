/*
 * Builds the styles of a snack bar from the theme and the state of the bar. A bar is a success, a
 * sign-in failure or plain, and this decides its colours, size and font. The theme's styles are
 * spread first, so the values set here win over them.
 */
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { standardPalette } from '@/theme/standardPalette'

export const SUCCESS_SNACK_BAR_HEIGHT = 60
export const SIGN_IN_FAILURE_SNACKBAR_BACKGROUND = '#C00000'

export type SnackBarTheme = {
  containingViewStyle?: ViewStyle
  prefixLabelStyle?: TextStyle
  messageTextStyle?: TextStyle
  closeButtonStyle?: ViewStyle
  closeButtonTextStyle?: TextStyle
}

type Look = {
  theme: SnackBarTheme
  /**
   * Minimum height of plain and sign-in failure bars. A success bar uses
   * `SUCCESS_SNACK_BAR_HEIGHT` instead.
   */
  snackBarHeight: number
  windowWidth: number
  isDark: boolean
  isSuccessMessage: boolean
  isSignInFailure: boolean
  hasPrefix: boolean
}

export function generateSnackBarStyles(look: Look) {
  const { theme, isSuccessMessage, isSignInFailure } = look
  const isPlain = !isSuccessMessage && !isSignInFailure
  // Only a plain bar changes its text colour in dark mode. The other two have fixed backgrounds,
  // so their text stays white.
  const color = isPlain && look.isDark ? standardPalette.GREY_1400 : standardPalette.WHITE
  const smallText: TextStyle = { fontSize: 12, fontWeight: 'bold' }
  const largeText: TextStyle = { fontSize: 16, fontWeight: '600' }

  // In a window 400 wide, a success bar is 330 wide and the others 380; in a window 320 wide, they
  // are all 300. The heights are minimums, so a long message can make the bar taller.
  return StyleSheet.create({
    bar: {
      ...theme.containingViewStyle,
      ...(isSuccessMessage && { backgroundColor: '#0F8000' }),
      ...(isSignInFailure && { backgroundColor: SIGN_IN_FAILURE_SNACKBAR_BACKGROUND }),
      ...(isSuccessMessage
        ? {
            width: Math.min(330, look.windowWidth - 20),
            minHeight: SUCCESS_SNACK_BAR_HEIGHT,
            borderRadius: 3,
          }
        : {
            width: look.windowWidth - 20,
            minHeight: look.snackBarHeight,
            borderRadius: isSignInFailure ? 10 : 14,
          }),
      alignSelf: 'center',
      flexDirection: 'row',
      alignItems: 'center',
      overflow: 'hidden',
    },
    icon: { marginLeft: 16, marginRight: 8, color },
    prefixLabel: { ...theme.prefixLabelStyle, ...smallText, color },
    message: {
      ...theme.messageTextStyle,
      // A message after a prefix has the same font as the prefix, because the two read as one line.
      ...(isPlain || look.hasPrefix ? smallText : largeText),
      flex: 1,
      paddingVertical: 8,
      paddingLeft: isPlain || look.hasPrefix ? 16 : 0,
      color,
    },
    closeButton: {
      ...theme.closeButtonStyle,
      alignSelf: 'stretch',
      justifyContent: 'center',
      // A long label wraps here, rather than taking space from the message.
      maxWidth: '32%',
      paddingVertical: 8,
      paddingLeft: 5,
      paddingRight: 24,
    },
    closeText: { ...theme.closeButtonTextStyle, ...smallText, color },
  })
}
