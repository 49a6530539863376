import { useIsFocused } from '@react-navigation/native'
import type { ViewProps } from 'react-native'
import { Covered } from './Covered'

/** Part of a screen that other screens can cover. While it is covered, keyboard and screen reader skip it. */
export const InFront = (view: ViewProps) => <Covered isCovered={!useIsFocused()} {...view} />
