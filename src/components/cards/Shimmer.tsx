/*
 * Draws a block in the background colour and slides a gradient across it in an endless loop. The
 * caller's style sets the block's size, and the block clips the gradient outside its edges.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import Animated, { type CSSAnimationKeyframes } from 'react-native-reanimated'
import type { TeaserCardTheme } from './TeaserCardTheme'

type ShimmerProps = { theme: TeaserCardTheme; style: StyleProp<ViewStyle> }

/**
 * Equal `y` values make the gradient run horizontally.
 */
const START = { x: 0, y: 0 }
const END = { x: 1, y: 0 }

/** Placeholder for content that is loading: a block with a band of another colour that moves across it. */
export function Shimmer({ theme, style }: ShimmerProps) {
  // The gradient starts and ends in the block's own colour, so the band has no visible edges.
  const { animationBackgroundColor: color = '#E5E5E5', animationForegroundColor: band = '#D6D6D6' } = theme
  return (
    <View style={[style, styles.block, { backgroundColor: color }]}>
      <Animated.View style={styles.band}>
        <LinearGradient colors={[color, band, color]} start={START} end={END} style={styles.gradient} />
      </Animated.View>
    </View>
  )
}

/**
 * Percentages refer to the band's own width, which equals the block's. Each pass therefore starts
 * and ends just outside the block, and the jump back isn't seen.
 */
const moveAcross: CSSAnimationKeyframes<ViewStyle> = {
  from: { transform: [{ translateX: '-100%' }] },
  to: { transform: [{ translateX: '100%' }] },
}

const styles = {
  ...StyleSheet.create({ block: { overflow: 'hidden' }, gradient: { flex: 1 } }),
  band: {
    ...StyleSheet.absoluteFill,
    animationName: moveAcross,
    animationDuration: '1.3s',
    animationIterationCount: 'infinite' as const,
    animationTimingFunction: 'linear' as const,
  },
}
