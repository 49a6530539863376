import { useIsFocused } from '@react-navigation/native'
import type { ViewProps } from 'react-native'
import { Covered } from './Covered'

/** Part of a screen. While another screen is on top, keyboard and screen reader skip this part. */
export const InFront = (view: ViewProps) => <Covered isCovered={!useIsFocused()} {...view} />
