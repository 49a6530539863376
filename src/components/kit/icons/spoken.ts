import type { TextProps } from 'react-native'

/** To a screen reader an icon is a letter of no language: it hears the label, or nothing. */
export const spoken = ({ accessibilityLabel }: TextProps): TextProps =>
  accessibilityLabel ? { role: 'img' } : { 'aria-hidden': true }
