/*
 * Keeps the drawer's current height in one shared value, which drags, size changes and loss of
 * screen focus all write to. The panel is laid out at its large height and shifted down by an
 * animated style, so that moving it doesn't need a new layout. After a drag, the drawer settles at
 * the nearest size, and `setSize` is called once that animation has finished. The content reports
 * its laid-out height through `fitContent`, together with the size it was rendered for.
 */
import { useIsFocused } from '@react-navigation/native'
import { useCallback, useEffect, useMemo, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { scheduleOnRN } from 'react-native-worklets'
import { useAppSelector } from '@/data/hooks'
import { selectExpandableDrawerTheme, selectStoryScreenThemeConfig } from '@/data/theme'
import { nearestSize, type DrawerSize, type useDrawerHeights } from './drawerSizes'

const SETTLE_MS = { small: 300, medium: 250, large: 250 }
const SHADOW_HEIGHT = 1

type ExpandableDrawerProps = ReturnType<typeof useDrawerHeights> & {
  size: DrawerSize
  /** Called when the drawer has reached one of its three heights. */
  setSize(size: DrawerSize): void
  children: ReactNode
}

/** Panel at the bottom of the screen that the reader can drag to three heights. */
export function ExpandableDrawer({ size, setSize, heights, fitContent, children }: ExpandableDrawerProps) {
  const { container, pullTab } = useAppSelector(selectExpandableDrawerTheme)
  const { shadowColor } = useAppSelector(selectStoryScreenThemeConfig).readAloudPlayer
  const { bottom } = useSafeAreaInsets()
  const isFocused = useIsFocused()
  // `heights.small` is only the starting value. The effect on `size` then animates to the height
  // of the current size.
  const height = useSharedValue(heights.small)
  const heightBeforeDrag = useSharedValue(0)
  const panelHeight = heights.large

  // `isAtRest` is false when a new drag or another animation interrupts this one. `setSize` is
  // skipped then, because the drawer didn't reach the height.
  const moveTo = useCallback(
    (to: DrawerSize) =>
      height.set(
        withTiming(
          heights[to],
          { duration: SETTLE_MS[to] },
          (isAtRest) => isAtRest && scheduleOnRN(setSize, to),
        ),
      ),
    [height, heights, setSize],
  )

  // When large text needs more space, `heights` changes, and the drawer grows.
  useEffect(() => {
    height.set(withTiming(heights[size]))
  }, [height, heights, size])

  // Leaving the screen collapses the drawer. Coming back doesn't open it again, because nothing
  // runs when `isFocused` turns true.
  useEffect(() => {
    if (!isFocused) moveTo('small')
  }, [isFocused, moveTo])

  // `settle` runs on the React Native thread, so the end of the drag hands it the final height
  // through `scheduleOnRN`.
  const drag = useMemo(() => {
    const settle = (at: number) => moveTo(nearestSize(at, heights))
    return (
      Gesture.Pan()
        // Leave taps and horizontal drags to the content of the drawer.
        .activeOffsetY([-8, 8])
        .failOffsetX([-16, 16])
        .onStart(() => heightBeforeDrag.set(height.get()))
        .onUpdate(({ translationY }) => {
          // `translationY` is negative when the finger moves up, so subtracting it makes the
          // drawer higher. A drag that starts at 200 and moves by -50 gives 250, which is then
          // kept between the small and large heights.
          const draggedHeight = heightBeforeDrag.get() - translationY
          height.set(Math.max(heights.small, Math.min(heights.large, draggedHeight)))
        })
        .onEnd(() => scheduleOnRN(settle, height.get()))
    )
  }, [height, heightBeforeDrag, heights, moveTo])

  // With a large height of 500 and a current height of 200, the panel moves down by 300, and its
  // upper 200 points stay visible.
  const position = useAnimatedStyle(() => ({
    transform: [{ translateY: panelHeight - height.get() }],
  }))

  return (
    <View style={styles.place}>
      <View style={styles.frame}>
        <GestureDetector gesture={drag}>
          <Animated.View
            style={[
              styles.panel,
              { height: panelHeight, boxShadow: `0 -${SHADOW_HEIGHT}px 0 ${shadowColor}` },
              container,
              position,
            ]}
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
  // Cuts off the lower part of the panel, which is outside the frame unless the drawer has its full height.
  frame: { paddingTop: SHADOW_HEIGHT, overflow: 'hidden', pointerEvents: 'box-none' },
  panel: { borderTopLeftRadius: 5, borderTopRightRadius: 5, overflow: 'hidden' },
  pullTab: { position: 'absolute', top: 10, alignSelf: 'center', width: 20, height: 4, borderRadius: 2 },
})
