import type { ReactNode } from 'react'
import { StyleSheet, TouchableHighlight, View, type StyleProp, type ViewStyle } from 'react-native'
import { Covered } from './Covered'

type PressableOverlayProps = {
  children: ReactNode
  enabled?: boolean
  onPress?: () => void
  /** What a press does, for screen readers. */
  accessibilityLabel?: string
  containerStyle?: StyleProp<ViewStyle>
  testID?: string
}

/** While enabled, no touch reaches the children: a tap anywhere over them is one press. */
export function PressableOverlay({
  children,
  enabled,
  onPress,
  accessibilityLabel,
  containerStyle,
  testID = 'PressableOverlay',
}: PressableOverlayProps) {
  if (!enabled) return children
  return (
    <View testID={`${testID}-container`} style={[styles.container, containerStyle]}>
      <Covered isCovered style={styles.below}>
        {children}
      </Covered>
      <TouchableHighlight
        testID={`${testID}-touchable-highlight`}
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel}
        style={styles.cover}
        underlayColor="#0005"
        activeOpacity={0.8}
        onPress={onPress}
      >
        <View />
      </TouchableHighlight>
    </View>
  )
}

const styles = StyleSheet.create({
  container: { flex: 1, width: '100%', height: '100%' },
  below: { flex: 1 },
  cover: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, zIndex: 1 },
})
