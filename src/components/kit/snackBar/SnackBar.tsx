/*
 * Draws one snack bar and keeps no state of its own. `SnackBarManager` passes the bar's content
 * and the handler for its button, the window width and dark mode come from hooks, and
 * `generateSnackBarStyles` turns these into styles. In a success or sign-in failure bar without a
 * prefix, an icon stands where the prefix would be.
 */
import { Text, TouchableOpacity, useWindowDimensions, View } from 'react-native'
import { useDarkmode } from '@/data/theme'
import { IonIcon } from '../icons'
import { generateSnackBarStyles, type SnackBarTheme } from './SnackBar.styles'

export const SnackBarVisualVariant = { SignInFailure: 'signInFailure' } as const
export type SnackBarVisualVariant = (typeof SnackBarVisualVariant)[keyof typeof SnackBarVisualVariant]

/** Content of a snack bar, with the strings that the reader sees. An empty `closeText` or `prefixLabel` is hidden. */
export type SnackBarInstance = {
  message: string
  closeText: string
  prefixLabel: string
  isSuccessMessage?: boolean
  /**
   * The time starts when the bar has finished sliding in. A bar with this flag doesn't return
   * after an action result has interrupted it.
   */
  shouldAutoDismiss?: boolean
  /** Whether the bar reports the result of the reader's last press. Such a bar interrupts the visible bar. */
  isActionResult?: boolean
  /**
   * Runs when the reader presses the button, after the bar has begun to slide out. It isn't called
   * when the bar disappears by timer or through `hideSnackBar`.
   */
  closeCallback?: () => void
  visualVariant?: SnackBarVisualVariant
}

/**
 * The two omitted fields steer the queue and the timer, and don't affect the look.
 */
type SnackBarProps = Omit<SnackBarInstance, 'shouldAutoDismiss' | 'isActionResult'> & {
  theme: SnackBarTheme
  snackBarHeight: number
}

export function SnackBar({
  theme,
  snackBarHeight,
  message,
  closeText,
  prefixLabel,
  isSuccessMessage = false,
  closeCallback,
  visualVariant,
}: SnackBarProps) {
  const isDark = useDarkmode()
  const { width: windowWidth } = useWindowDimensions()
  const isSignInFailure = visualVariant === SnackBarVisualVariant.SignInFailure
  const styles = generateSnackBarStyles({
    theme,
    snackBarHeight,
    windowWidth,
    isDark,
    isSuccessMessage,
    isSignInFailure,
    hasPrefix: !!prefixLabel,
  })

  return (
    <View
      testID="containingView"
      style={styles.bar}
      accessibilityRole="alert"
      accessibilityLiveRegion="polite"
    >
      {!prefixLabel && (isSuccessMessage || isSignInFailure) && (
        <IonIcon
          name={isSuccessMessage ? 'checkmark-circle-outline' : 'close-circle-outline'}
          size={24}
          style={styles.icon}
        />
      )}
      <Text testID="printedMessage" style={styles.message}>
        {!!prefixLabel && <Text style={styles.prefixLabel}>{`${prefixLabel}\u00a0| `}</Text>}
        {message}
      </Text>
      <TouchableOpacity
        activeOpacity={0.6}
        accessibilityRole="button"
        style={styles.closeButton}
        onPress={closeCallback}
      >
        {!!closeText && (
          <Text testID="closeButton" style={styles.closeText}>
            {closeText}
          </Text>
        )}
      </TouchableOpacity>
    </View>
  )
}
