import { ScrollView, StyleSheet, Text, View, type TextStyle } from 'react-native'
import Animated from 'react-native-reanimated'

type FullScreenCaptionProps = {
  text: string
  style: TextStyle
  /** Distance between the caption and the bottom of the page. */
  bottom: TextStyle['bottom']
  /** Minimum height of the space for the caption below the image. */
  minHeight: number
  isHidden: boolean
}

const fade = { transitionProperty: 'opacity', transitionDuration: 200 } as const

/**
 * Caption that never moves the image above it. A long caption first fills the empty space at the bottom of the page. If
 * it is still too long, it can be scrolled.
 */
export const FullScreenCaption = ({ text, style, bottom, minHeight, isHidden }: FullScreenCaptionProps) => (
  <Animated.View style={[layout.room, fade, { minHeight }, isHidden && layout.hidden]}>
    <ScrollView style={layout.text}>
      <Text style={[style, layout.inFlow]}>{text}</Text>
    </ScrollView>
    <View style={[layout.below, { height: bottom }]} />
  </Animated.View>
)

const layout = StyleSheet.create({
  room: { flex: 1, justifyContent: 'flex-end' },
  hidden: { opacity: 0, pointerEvents: 'none' },
  text: { flexGrow: 0, flexShrink: 1, marginTop: 8 },
  inFlow: { position: 'relative', bottom: 0, maxWidth: '100%' },
  below: { flexShrink: 1000 },
})
