/*
 * Draws the counter near the drawer's lower right corner and animates it with `openness`. While
 * the drawer opens, the color blends from `collapsedColor` to white, the opacity falls from 1 to
 * 0.7, and a vertical shift makes up for the drawer's own movement.
 */
import { StyleSheet } from 'react-native'
import Animated, { interpolateColor, useAnimatedStyle, type SharedValue } from 'react-native-reanimated'
import { useDeviceInfo } from '@/components/kit/useDeviceInfo'
import { MAX_FONT_SCALE } from './AlertTag'
import type { DrawerHeights } from './getDrawerHeights'

type AlertCounterProps = {
  text: string
  heights: DrawerHeights
  openness: SharedValue<number>
  collapsedColor: string
  avoidNavBar: boolean
}

/** Shows the number of the alert in front, such as "2/3". Stays in place on the screen while the drawer moves. */
export function AlertCounter({ text, heights, openness, collapsedColor, avoidNavBar }: AlertCounterProps) {
  const { isTablet } = useDeviceInfo()
  const travel = heights.expanded - heights.collapsed
  // With heights of 76 and 300, `travel` is 224. The shift is -224 in the collapsed drawer, -112
  // halfway and 0 in the expanded one.
  const animatedStyle = useAnimatedStyle(() => ({
    color: interpolateColor(openness.get(), [0, 1], [collapsedColor, 'white']),
    opacity: 1 - 0.3 * openness.get(),
    transform: [{ translateY: (openness.get() - 1) * travel }],
  }))
  return (
    <Animated.Text
      maxFontSizeMultiplier={MAX_FONT_SCALE}
      style={[
        styles.counter,
        isTablet && styles.onTablet,
        { bottom: heights.inset + 12, right: isTablet && avoidNavBar ? 25 : 15 },
        animatedStyle,
      ]}
      testID="alerts-counter"
    >
      {text}
    </Animated.Text>
  )
}

/**
 * Touches pass through the counter. On tablets, the fixed width and centered text keep it from
 * jumping when "9/10" becomes "10/10".
 */
const styles = StyleSheet.create({
  counter: {
    position: 'absolute',
    fontSize: 10,
    lineHeight: 15,
    letterSpacing: 0.5,
    pointerEvents: 'none',
  },
  onTablet: { width: 40, fontWeight: '600', textAlign: 'center' },
})
