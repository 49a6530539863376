import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons'
import { cssInterop } from 'nativewind'
import type { ComponentProps } from 'react'
import { spoken } from './spoken'

export const MaterialCommunityIcon = cssInterop(
  (props: ComponentProps<typeof MaterialCommunityIcons>) => (
    <MaterialCommunityIcons {...spoken(props)} {...props} />
  ),
  { className: 'style' },
)
