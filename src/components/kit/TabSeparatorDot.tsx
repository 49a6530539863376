/*
 * Draws a small round dot, black and 3 wide unless the props say otherwise.
 */
import { StyleSheet, View, type ColorValue, type StyleProp, type ViewStyle } from 'react-native'

export type TabSeparatorDotProps = {
  /** `diameter` and `color` override `style`. */
  diameter?: number
  color?: ColorValue
  style?: StyleProp<ViewStyle>
  testID?: string
}

/**
 * Later styles win. A `diameter` of 0 is ignored, so the size then comes from `style` or the
 * default.
 */
export function TabSeparatorDot({ diameter, color, style, testID }: TabSeparatorDotProps) {
  return (
    <View
      testID={testID}
      style={[
        styles.dot,
        style,
        diameter ? { width: diameter, height: diameter } : undefined,
        color ? { backgroundColor: color } : undefined,
      ]}
    />
  )
}

/**
 * The oversized radius keeps the dot round at larger diameters.
 */
const styles = StyleSheet.create({
  dot: { width: 3, height: 3, borderRadius: 9999, backgroundColor: '#000' },
})
