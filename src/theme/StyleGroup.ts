import type { StatusBarStyle, TextStyle } from 'react-native'

type FontWeight = TextStyle['fontWeight']

/**
 * A record of colours, sizes and style words. It names the entries with a fixed vocabulary, so that a group
 * checked against it fits into React Native's own styles.
 */
export interface StyleGroup extends Pick<
  TextStyle,
  | 'alignContent'
  | 'alignItems'
  | 'alignSelf'
  | 'display'
  | 'flexDirection'
  | 'fontStyle'
  | 'fontWeight'
  | 'justifyContent'
  | 'position'
  | 'textAlign'
  | 'textDecorationLine'
  | 'textTransform'
> {
  width?: number | `${number}%`
  titleFontWeight?: FontWeight
  titleWeight?: FontWeight
  viewButtonWeight?: FontWeight
  statusBarContent?: StatusBarStyle
  statusBarContentDark?: StatusBarStyle
  [entry: string]: StyleGroup | string | number | undefined
}
