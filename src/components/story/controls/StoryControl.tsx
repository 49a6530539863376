import type { ReactNode } from 'react'
import { StyleSheet, Text, TouchableOpacity, View, type TouchableOpacityProps } from 'react-native'

type StoryControlProps = Omit<TouchableOpacityProps, 'style'> & {
  icon: ReactNode
  caption: string
  captionColor?: string
}

/** One button of the row below a story's picture: an icon over its name. */
export function StoryControl({ icon, caption, captionColor, ...touchable }: StoryControlProps) {
  return (
    <TouchableOpacity
      // A second press may meet its name after its icon.
      id={touchable.testID}
      accessibilityRole="button"
      style={styles.container}
      {...touchable}
    >
      <View style={styles.icon}>{icon}</View>
      <Text
        style={[styles.caption, { color: captionColor }]}
        numberOfLines={1}
        // Four of them stand side by side.
        maxFontSizeMultiplier={1.3}
      >
        {caption}
      </Text>
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  container: { minHeight: 42, minWidth: 80, flexShrink: 1, alignItems: 'center' },
  icon: { height: 22, alignItems: 'center', justifyContent: 'center' },
  caption: { marginTop: 6, fontSize: 12, lineHeight: 14, fontWeight: '500' },
})
