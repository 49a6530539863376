import { useIsFocused } from '@react-navigation/native'
import { useEffect, useMemo, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { scheduleOnRN } from 'react-native-worklets'
import { useAppSelector } from '@/data/hooks'
import { selectExpandableDrawerTheme } from '@/data/theme'
import { DRAWER_HEIGHTS, nearestSize, type DrawerSize } from './drawerSizes'

const SETTLE = { duration: 250 }

type ExpandableDrawerProps = {
  size: DrawerSize
  setSize(size: DrawerSize): void
  children: ReactNode
}

/** A panel over the lower part of the screen that a finger draws between three heights. */
export function ExpandableDrawer({ size, setSize, children }: ExpandableDrawerProps) {
  const { container, pullTab } = useAppSelector(selectExpandableDrawerTheme)
  const { bottom } = useSafeAreaInsets()
  const isFocused = useIsFocused()
  const height = useSharedValue<number>(DRAWER_HEIGHTS.small)

  useEffect(() => {
    if (!isFocused) setSize('small')
  }, [isFocused, setSize])

  useEffect(() => {
    height.set(withTiming(DRAWER_HEIGHTS[size], SETTLE))
  }, [height, size])

  const drag = useMemo(() => {
    const settle = (at: number) => {
      const nearest = nearestSize(at)
      setSize(nearest)
      height.set(withTiming(DRAWER_HEIGHTS[nearest], SETTLE))
    }
    return (
      Gesture.Pan()
        // Taps and sideways drags belong to what lies in the drawer.
        .activeOffsetY([-8, 8])
        .failOffsetX([-16, 16])
        .onUpdate(({ translationY }) => {
          const drawn = DRAWER_HEIGHTS[size] - translationY
          height.set(Math.max(DRAWER_HEIGHTS.small, Math.min(DRAWER_HEIGHTS.large, drawn)))
        })
        .onEnd(() => scheduleOnRN(settle, height.get()))
    )
  }, [height, size, setSize])

  const position = useAnimatedStyle(() => ({
    transform: [{ translateY: DRAWER_HEIGHTS.large - height.get() }],
  }))

  return (
    <View style={styles.place}>
      <View style={styles.frame}>
        <GestureDetector gesture={drag}>
          <Animated.View style={[styles.panel, container, position]} testID={`read-aloud-drawer-${size}`}>
            {children}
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
  frame: { height: DRAWER_HEIGHTS.large, overflow: 'hidden', pointerEvents: 'box-none' },
  panel: {
    height: DRAWER_HEIGHTS.large,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    overflow: 'hidden',
  },
  pullTab: { position: 'absolute', top: 10, alignSelf: 'center', width: 20, height: 4, borderRadius: 2 },
})
