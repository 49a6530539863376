import { StyleSheet, Text, View, type TextStyle, type ViewProps } from 'react-native'
import { Gradient } from '@/components/kit/Gradient'
import { transparentize } from '@/lib/transparentize'

type VideoTitleOverlayProps = ViewProps & {
  title: string
  theme: { titleText?: TextStyle; gradientBaseColor?: string }
}

/** Title on the lower part of a video that has not started. Afterwards, the player's buttons are in this place. */
export function VideoTitleOverlay({ title, theme, style, ...viewProps }: VideoTitleOverlayProps) {
  const { gradientBaseColor = '#072665', titleText } = theme
  return (
    <Gradient
      {...viewProps}
      colors={[
        transparentize(gradientBaseColor, 0),
        transparentize(gradientBaseColor, 30),
        transparentize(gradientBaseColor, 60),
      ]}
      style={[styles.overlay, style]}
    >
      <View style={styles.room}>
        <Text numberOfLines={2} style={[styles.title, titleText]}>
          {title}
        </Text>
        <View style={styles.foot} />
      </View>
    </Gradient>
  )
}

const styles = StyleSheet.create({
  overlay: { position: 'absolute', bottom: 0, width: '100%', height: '25%', pointerEvents: 'none' },
  /** Area for the title, from the play button to the bottom of the image. */
  room: {
    position: 'absolute',
    top: '-100%',
    bottom: 0,
    left: 20,
    right: 20,
    paddingTop: 32,
    justifyContent: 'flex-end',
  },
  /** Shrinks to make space for a second line of the title. */
  foot: { height: 40, minHeight: 12, flexShrink: 1 },
  title: {
    color: '#FFF',
    fontSize: 24,
    lineHeight: 28,
    // The title can extend above the gradient, where the image may be bright.
    textShadowColor: 'rgba(0, 0, 0, 0.7)',
    textShadowRadius: 6,
  },
})
