import Ionicons from '@expo/vector-icons/Ionicons'
import { cssInterop } from 'nativewind'
import type { ComponentProps } from 'react'
import { spoken } from './spoken'

export const IonIcon = cssInterop(
  (props: ComponentProps<typeof Ionicons>) => <Ionicons {...spoken(props)} {...props} />,
  { className: 'style' },
)
