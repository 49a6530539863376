import Ionicons from '@expo/vector-icons/Ionicons'
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons'
import { cssInterop } from 'nativewind'
import type { ComponentProps } from 'react'
import type { TextProps } from 'react-native'

/** To a screen reader an icon is a letter of no language: it hears the label, or nothing. */
const spoken = ({ accessibilityLabel }: TextProps): TextProps =>
  accessibilityLabel ? { role: 'img' } : { 'aria-hidden': true }

/** Both icon sets take class names, so "text-text" colours an icon like a text. */
export const IonIcon = cssInterop(
  (props: ComponentProps<typeof Ionicons>) => <Ionicons {...spoken(props)} {...props} />,
  { className: 'style' },
)
export const MaterialCommunityIcon = cssInterop(
  (props: ComponentProps<typeof MaterialCommunityIcons>) => (
    <MaterialCommunityIcons {...spoken(props)} {...props} />
  ),
  { className: 'style' },
)
