import type { StatusBarStyle, TextStyle } from 'react-native'

type FontWeight = TextStyle['fontWeight']

/**
 * Object with colours, sizes and other style values. Properties such as `textAlign` have React Native's types, so that
 * components can use the object as a style.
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
