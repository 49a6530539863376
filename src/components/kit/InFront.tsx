import { useIsFocused } from '@react-navigation/native'
import type { ViewProps } from 'react-native'
import { Covered } from './Covered'

/** A part of a screen that others lie above: keyboard and screen reader reach it only in front. */
export const InFront = (view: ViewProps) => <Covered isCovered={!useIsFocused()} {...view} />
