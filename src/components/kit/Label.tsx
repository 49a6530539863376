/*
 * Turns `isLive` into a red or white background and leaves the drawing to `TabSeparatorDot`.
 */
import { StyleSheet, type ViewStyle } from 'react-native'
import { TabSeparatorDot, type TabSeparatorDotProps } from './TabSeparatorDot'

type LabelProps = TabSeparatorDotProps & {
  isLive?: boolean
  theme?: { isLive?: ViewStyle; isNotLive?: ViewStyle }
}

/** Dot that shows whether a channel is live. */
export function Label({ isLive, theme, style, ...dotProps }: LabelProps) {
  // An undefined `isLive` counts as not live. Theme styles override the default colour, but
  // `styles.size` overrides their width and height.
  const state = isLive ? [styles.live, theme?.isLive] : [styles.notLive, theme?.isNotLive]
  return <TabSeparatorDot style={[state, styles.size, style]} {...dotProps} />
}

const styles = StyleSheet.create({
  live: { backgroundColor: '#DF0000' },
  notLive: { backgroundColor: '#FFF' },
  size: { width: 7, height: 7 },
})
