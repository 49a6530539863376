/*
 * Draws an `Ionicons` icon that takes class names as its `style`. The caller's props are spread
 * last, so they override the derived accessibility props.
 */
import Ionicons from '@expo/vector-icons/Ionicons'
import { cssInterop } from 'nativewind'
import type { ComponentProps } from 'react'
import { getIconAccessibility } from './getIconAccessibility'

export const IonIcon = cssInterop(
  (props: ComponentProps<typeof Ionicons>) => <Ionicons {...getIconAccessibility(props)} {...props} />,
  { className: 'style' },
)
