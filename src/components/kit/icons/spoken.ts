import type { AccessibilityProps } from 'react-native'

/** To a screen reader an icon is a letter of no language: it hears the label, or nothing. */
export const spoken = ({ accessibilityLabel }: AccessibilityProps): AccessibilityProps =>
  accessibilityLabel ? { role: 'img' } : { 'aria-hidden': true }
