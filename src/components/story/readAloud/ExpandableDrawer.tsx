import { useIsFocused } from '@react-navigation/native'
import { useEffect, useMemo, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { scheduleOnRN } from 'react-native-worklets'
import { useAppSelector } from '@/data/hooks'
import { selectExpandableDrawerTheme } from '@/data/theme'
import { nearestSize, type DrawerSize, type useDrawerHeights } from './drawerSizes'

const SETTLE = { duration: 250 }

type ExpandableDrawerProps = ReturnType<typeof useDrawerHeights> & {
  size: DrawerSize
  setSize(size: DrawerSize): void
  children: ReactNode
}

/** A panel over the lower part of the screen that a finger draws between three heights. */
export function ExpandableDrawer({ size, setSize, heights, fitContent, children }: ExpandableDrawerProps) {
  const { container, pullTab } = useAppSelector(selectExpandableDrawerTheme)
  const { bottom } = useSafeAreaInsets()
  const isFocused = useIsFocused()
  const height = useSharedValue(heights.small)
  const panelHeight = heights.large

  useEffect(() => {
    if (!isFocused) setSize('small')
  }, [isFocused, setSize])

  useEffect(() => {
    height.set(withTiming(heights[size], SETTLE))
  }, [height, heights, size])

  const drag = useMemo(() => {
    const settle = (at: number) => {
      const nearest = nearestSize(at, heights)
      setSize(nearest)
      height.set(withTiming(heights[nearest], SETTLE))
    }
    return (
      Gesture.Pan()
        // Taps and sideways drags belong to what lies in the drawer.
        .activeOffsetY([-8, 8])
        .failOffsetX([-16, 16])
        .onUpdate(({ translationY }) => {
          const drawn = heights[size] - translationY
          height.set(Math.max(heights.small, Math.min(heights.large, drawn)))
        })
        .onEnd(() => scheduleOnRN(settle, height.get()))
    )
  }, [height, heights, size, setSize])

  const position = useAnimatedStyle(() => ({
    transform: [{ translateY: panelHeight - height.get() }],
  }))

  return (
    <View style={styles.place}>
      <View style={[styles.frame, { height: panelHeight }]}>
        <GestureDetector gesture={drag}>
          <Animated.View
            style={[styles.panel, { height: panelHeight }, container, position]}
            testID={`read-aloud-drawer-${size}`}
          >
            <View onLayout={({ nativeEvent }) => fitContent(size, nativeEvent.layout.height)}>
              {children}
            </View>
            <View style={[styles.pullTab, pullTab]} />
          </Animated.View>
        </GestureDetector>
      </View>
      <View style={[container, { height: bottom }]} />
    </View>
  )
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'box-none' },
  // What lies lower than the frame is not seen.
  frame: { overflow: 'hidden', pointerEvents: 'box-none' },
  panel: {
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    overflow: 'hidden',
  },
  pullTab: { position: 'absolute', top: 10, alignSelf: 'center', width: 20, height: 4, borderRadius: 2 },
})
