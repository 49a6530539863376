import type { ReactNode } from 'react'
import { StyleSheet, TouchableHighlight, View, type StyleProp, type ViewStyle } from 'react-native'
import { Covered } from './Covered'

type PressableOverlayProps = {
  children: ReactNode
  enabled?: boolean
  onPress?: () => void
  /** Describes the effect of a press to screen readers. */
  accessibilityLabel?: string
  containerStyle?: StyleProp<ViewStyle>
  testID?: string
}

/** While `enabled`, a tap anywhere on the children calls `onPress`, and the children themselves receive no touches. */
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
    <View
      testID={`${testID}-container`}
      className="h-full w-full flex-1"
      style={StyleSheet.flatten(containerStyle)}
    >
      <Covered isCovered className="flex-1">
        {children}
      </Covered>
      <TouchableHighlight
        testID={`${testID}-touchable-highlight`}
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel}
        className="absolute inset-0 z-[1]"
        underlayColor="#0005"
        activeOpacity={0.8}
        onPress={onPress}
      >
        <View />
      </TouchableHighlight>
    </View>
  )
}
