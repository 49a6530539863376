import type { AccessibilityProps } from 'react-native'

/**
 * Screen readers can't pronounce the character that an icon font uses for an icon. They read the icon's label instead,
 * or skip an icon without a label.
 */
export const getIconAccessibility = ({ accessibilityLabel }: AccessibilityProps): AccessibilityProps =>
  accessibilityLabel ? { role: 'img' } : { 'aria-hidden': true }
