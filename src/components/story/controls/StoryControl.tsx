import type { ReactNode } from 'react'
import { StyleSheet, Text, TouchableOpacity, View, type TouchableOpacityProps } from 'react-native'

type StoryControlProps = Omit<TouchableOpacityProps, 'style'> & {
  icon: ReactNode
  caption: string
  captionColor?: string
}

/** Button in the row below a story's image, with an icon above its caption. */
export function StoryControl({ icon, caption, captionColor, ...touchable }: StoryControlProps) {
  return (
    <TouchableOpacity
      // A double tap can hit the icon, then the label. The check for double taps compares this id, so it recognises
      // both as the same button.
      id={touchable.testID}
      accessibilityRole="button"
      style={styles.container}
      {...touchable}
    >
      <View style={styles.icon}>{icon}</View>
      <Text
        style={[styles.caption, { color: captionColor }]}
        numberOfLines={1}
        // Limits the text size, because four buttons share the row.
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
