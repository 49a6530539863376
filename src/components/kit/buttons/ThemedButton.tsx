/*
 * Gives a button its background and text colours from a theme. The connected variant reads the
 * theme for a button type from the store and passes it to the plain variant, which turns it into
 * styles placed before the caller's, so that the caller can override them.
 */
import { useMemo } from 'react'
import { StyleSheet } from 'react-native'
import { useAppSelector } from '@/data/hooks'
import { selectButtonThemeConfig, type ButtonTypes } from '@/data/theme'
import { testProps } from '../testProps'
import { Button, type ButtonProps } from './Button'

type ButtonTheme = { container: { backgroundColor: string }; text: { color: string } }
type ThemedButtonProps = ButtonProps & { theme?: ButtonTheme }

/**
 * Without a theme, both styles are empty.
 */
const generateThemedButtonStyles = (theme?: ButtonTheme) =>
  StyleSheet.create({ container: { ...theme?.container }, text: { ...theme?.text } })

export function ThemedButton({
  theme,
  testID,
  containerStyle,
  textStyle,
  ...buttonProps
}: ThemedButtonProps) {
  // Builds the styles again only when the theme is a different object.
  const styles = useMemo(() => generateThemedButtonStyles(theme), [theme])
  return (
    <Button
      {...testProps(testID)}
      containerStyle={[styles.container, containerStyle]}
      textStyle={[styles.text, textStyle]}
      {...buttonProps}
    />
  )
}

type ConnectedThemedButtonProps = ButtonProps & { type: (typeof ButtonTypes)[keyof typeof ButtonTypes] }

export function ConnectedThemedButton({ type, ...buttonProps }: ConnectedThemedButtonProps) {
  const theme = useAppSelector((state) => selectButtonThemeConfig(state, type))
  return <ThemedButton theme={theme} {...buttonProps} />
}
