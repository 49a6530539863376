import { useState } from 'react'
import { StyleSheet, Text, View, type StyleProp, type TextStyle } from 'react-native'
import Animated from 'react-native-reanimated'
import { useDeviceInfo } from '@/components/kit/useDeviceInfo'

/** Titles with at least this number of characters scroll. Shorter titles fit, or nearly fit. */
const LONG_TITLE = 38
const GAP = 50
const POINTS_PER_SECOND = 40

/** Title on a single line. A long title scrolls in an endless loop. */
export function ScrollingTitle({ title, style }: { title: string; style: StyleProp<TextStyle> }) {
  const { isTablet } = useDeviceInfo()
  const [width, setWidth] = useState(0)
  if (title.length < LONG_TITLE)
    return (
      <Text style={[style, !isTablet && styles.short]} numberOfLines={1}>
        {title}
      </Text>
    )
  const distance = width + GAP
  const animation = {
    animationName: {
      from: { transform: [{ translateX: 0 }] },
      to: { transform: [{ translateX: -distance }] },
    },
    animationDuration: `${distance / POINTS_PER_SECOND}s` as const,
    animationIterationCount: 'infinite' as const,
    animationTimingFunction: 'linear' as const,
  }
  return (
    <View style={styles.line}>
      <Animated.View style={[styles.track, width > 0 && animation]}>
        <Text style={style} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
          {title}
        </Text>
        <Text style={style} aria-hidden>
          {title}
        </Text>
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  short: { maxWidth: '90%' },
  line: { width: '92%', overflow: 'hidden' },
  // The endless loop shows two copies of the title side by side. This width keeps both on one line.
  track: { flexDirection: 'row', gap: GAP, width: 10_000 },
})
