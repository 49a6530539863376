import { StyleSheet, Text, type TextStyle, type ViewProps } from 'react-native'
import { Gradient } from '@/components/kit/Gradient'
import { transparentize } from '@/lib/transparentize'

type VideoTitleOverlayProps = ViewProps & {
  title: string
  theme: { titleText?: TextStyle; gradientBaseColor?: string }
}

/** Lies over the lower part of a video that has not started: from then on, the player's buttons are there. */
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
      <Text numberOfLines={2} style={[styles.title, titleText]}>
        {title}
      </Text>
    </Gradient>
  )
}

const styles = StyleSheet.create({
  overlay: { position: 'absolute', bottom: 0, width: '100%', height: '25%', pointerEvents: 'none' },
  title: {
    position: 'absolute',
    bottom: 12,
    left: 20,
    right: 20,
    color: '#FFF',
    fontSize: 20,
    lineHeight: 24,
    // The title reaches above the gradient, where the picture can be bright.
    textShadowColor: 'rgba(0, 0, 0, 0.7)',
    textShadowRadius: 6,
  },
})
