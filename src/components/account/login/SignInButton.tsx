/*
 * Draws the common look of the sign-in buttons and runs the `signIn` function that each of them
 * supplies. A press starts the sign-in once and hands the same promise to `onSignInStart` and to
 * `useRequestPress`, which uses it to block further presses.
 */
import type { ReactNode } from 'react'
import { StyleSheet, Text, TouchableOpacity, useWindowDimensions, type ColorValue } from 'react-native'
import { standardPalette } from '@/theme/standardPalette'
import { useRequestPress } from '../useRequestPress'
import type { SignInButtonProps } from './SignInButtonProps'

/** Sum of the left and right margins of the sign-in sheet. */
const MARGINS = 68

type Props = Pick<SignInButtonProps, 'isDarkMode' | 'onSignInStart'> & {
  title: string
  renderIcon: (color: ColorValue) => ReactNode
  signIn: () => Promise<void>
  /** Defaults to the width of the sign-in sheet minus its margins. */
  width?: number
  height?: number
}

/** Button of the sign-in sheet. Ignores presses while its own sign-in is running. */
export function SignInButton({
  title,
  renderIcon,
  signIn,
  isDarkMode,
  onSignInStart,
  width,
  height = 52,
}: Props) {
  // The hook renders the button again when the window changes, for example on rotation. A window
  // 360 wide gives a default width of 360 - 68 = 292.
  const window = useWindowDimensions()
  const [press, isWaiting] = useRequestPress(() => {
    const running = signIn()
    onSignInStart?.(running)
    // Without this return, `useRequestPress` would have no promise to wait for and would accept a
    // second press during the sign-in.
    return running
  })
  const { WHITE, BLACK } = standardPalette
  // The first colour serves the border, title and icon alike.
  const [color, backgroundColor] = isDarkMode ? [WHITE, BLACK] : [BLACK, WHITE]

  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-busy={isWaiting}
      onPress={press}
      activeOpacity={0.6}
      style={[
        styles.button,
        { width: width ?? window.width - MARGINS, height, borderColor: color, backgroundColor },
      ]}
    >
      {renderIcon(color)}
      <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.title, { color }]}>
        {title}
      </Text>
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 7,
    paddingHorizontal: 12,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 10,
  },
  title: { flexShrink: 1, fontSize: 18, fontWeight: '500' },
})
