import { useEffect, useMemo, type ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, {
  clamp,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { useAppSelector } from '@/data/hooks'
import { selectAlertsDrawerTheme } from '@/data/theme'
import { HANDLE_HEIGHT, type DrawerHeights } from './getDrawerHeights'

const SETTLE = { duration: 250 }
const DIMMED = 0.5
/** Points by which the drawer can be dragged beyond its collapsed and expanded heights. */
const MAX_OVERDRAG = 16
/** Lets a short, fast drag open or close the drawer: adds the distance that the finger would cover in this time. */
const MOMENTUM_SECONDS = 0.15

type DrawerSheetProps = {
  openness: SharedValue<number>
  /** Whether a finger is on the drawer. Set by `DrawerSheet`. */
  isTouched: SharedValue<boolean>
  /** Height of the tab bar below the drawer, or 0 without a tab bar. */
  bottom: number
  heights: DrawerHeights
  isExpanded: boolean
  setIsExpanded(isExpanded: boolean): void
  onlyByHandle: boolean
  children: ReactNode
}

/** Panel that the reader drags between two heights. While it is expanded, the screen behind it is dimmed. */
export function DrawerSheet({
  openness,
  isTouched,
  bottom,
  heights,
  isExpanded,
  setIsExpanded,
  onlyByHandle,
  children,
}: DrawerSheetProps) {
  const { largeBackgroundColor } = useAppSelector(selectAlertsDrawerTheme)
  const travel = Math.max(1, heights.expanded - heights.collapsed)
  const start = useSharedValue(0)

  useEffect(() => {
    openness.set(withTiming(isExpanded ? 1 : 0, SETTLE))
  }, [isExpanded, openness])

  const drag = useMemo(() => {
    const pan = Gesture.Pan()
      .activeOffsetY([-8, 8])
      .failOffsetX([-16, 16])
      .onBegin(() => isTouched.set(true))
      .onStart(() => start.set(openness.get()))
      .onUpdate(({ translationY }) => {
        const maxOverdrag = MAX_OVERDRAG / travel
        openness.set(clamp(start.get() - translationY / travel, -maxOverdrag, 1 + maxOverdrag))
      })
      .onEnd(({ velocityY }) => {
        const shouldExpand = openness.get() - (velocityY * MOMENTUM_SECONDS) / travel > 0.5
        openness.set(withTiming(shouldExpand ? 1 : 0, SETTLE))
        scheduleOnRN(setIsExpanded, shouldExpand)
      })
      .onFinalize(() => isTouched.set(false))
    return onlyByHandle ? pan.hitSlop({ top: 0, height: HANDLE_HEIGHT }) : pan
  }, [openness, isTouched, start, travel, setIsExpanded, onlyByHandle])

  const sheetStyle = useAnimatedStyle(() => ({ transform: [{ translateY: (1 - openness.get()) * travel }] }))
  const backdropStyle = useAnimatedStyle(() => ({ opacity: clamp(openness.get(), 0, 1) * DIMMED }))

  return (
    <>
      <Animated.View
        style={[styles.backdrop, { pointerEvents: isExpanded ? 'auto' : 'none' }, backdropStyle]}
      >
        <Pressable
          style={styles.fill}
          // Keyboard and screen reader skip the backdrop, because the handle also closes the drawer.
          tabIndex={-1}
          accessible={false}
          onPress={() => setIsExpanded(false)}
          testID="alerts-drawer-backdrop"
        />
      </Animated.View>
      <View style={[styles.frame, { bottom }]}>
        <GestureDetector gesture={drag}>
          <Animated.View
            style={[
              styles.sheet,
              { height: heights.expanded, backgroundColor: largeBackgroundColor },
              sheetStyle,
            ]}
          >
            {children}
            <View style={[styles.below, { backgroundColor: largeBackgroundColor }]} />
          </Animated.View>
        </GestureDetector>
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'black' },
  // Clips the lower part of the collapsed drawer, which would otherwise cover the tab bar.
  frame: { position: 'absolute', top: 0, left: 0, right: 0, overflow: 'hidden', pointerEvents: 'box-none' },
  sheet: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    borderTopLeftRadius: 5,
    borderTopRightRadius: 5,
    boxShadow: '0 0 4px rgba(0, 0, 0, 0.15)',
  },
  below: { position: 'absolute', top: '100%', left: 0, right: 0, height: MAX_OVERDRAG },
})
