import { useEffect, useMemo, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { Covered } from '@/components/kit/Covered'
import { ignoreClickAfterDrag } from '@/platform/page'

/** Minimum distance of a swipe. After a shorter swipe, the page springs back. */
const MIN_SWIPE_DISTANCE = 40
const SLIDE = { duration: 220 }

type GalleryPagesProps = {
  count: number
  selectedIndex: number
  width: number
  canSwipe: boolean
  onSelect(index: number): void
  renderPage(index: number): ReactNode
}

/** The selected page and its two neighbours. During a swipe, the pages follow the finger. */
export function GalleryPages({
  count,
  selectedIndex,
  width,
  canSwipe,
  onSelect,
  renderPage,
}: GalleryPagesProps) {
  const position = useSharedValue(selectedIndex)
  const touchedAt = useSharedValue(0)

  useEffect(() => {
    const isNeighbour = Math.abs(position.get() - selectedIndex) <= 1.5
    position.set(isNeighbour ? withTiming(selectedIndex, SLIDE) : selectedIndex)
  }, [position, selectedIndex])

  const gesture = useMemo(
    () =>
      Gesture.Pan()
        .enabled(canSwipe)
        .maxPointers(1)
        // Leave vertical drags to the scroll view around the gallery.
        .activeOffsetX([-14, 14])
        .failOffsetY([-14, 14])
        .onBegin(({ absoluteX }) => touchedAt.set(absoluteX))
        .onUpdate(({ translationX }) => {
          const next = selectedIndex - translationX / width
          position.set(Math.max(-0.2, Math.min(count - 0.8, next)))
        })
        .onEnd(({ absoluteX }) => {
          scheduleOnRN(ignoreClickAfterDrag)
          // `translationX` only starts where the swipe was recognised, so measure from the first touch.
          const travel = absoluteX - touchedAt.get()
          const step = travel < -MIN_SWIPE_DISTANCE ? 1 : travel > MIN_SWIPE_DISTANCE ? -1 : 0
          const target = Math.max(0, Math.min(count - 1, selectedIndex + step))
          if (target === selectedIndex) position.set(withTiming(selectedIndex, SLIDE))
          else scheduleOnRN(onSelect, target)
        }),
    [canSwipe, count, onSelect, position, selectedIndex, touchedAt, width],
  )

  const style = useAnimatedStyle(() => ({ transform: [{ translateX: -position.get() * width }] }))
  const shown = [selectedIndex - 1, selectedIndex, selectedIndex + 1].filter(
    (index) => index >= 0 && index < count,
  )

  return (
    // Detects gestures on the fixed visible area, because the pages inside move.
    <GestureDetector gesture={gesture} touchAction="pan-y">
      <View style={StyleSheet.absoluteFill}>
        {/* Must be wide enough for all pages. Android ignores touches on a view outside its parent's bounds. */}
        <Animated.View style={[styles.pages, { width: count * width }, style]}>
          {shown.map((index) => (
            <Covered
              key={index}
              isCovered={index !== selectedIndex}
              style={[styles.page, { left: index * width, width }]}
            >
              {renderPage(index)}
            </Covered>
          ))}
        </Animated.View>
      </View>
    </GestureDetector>
  )
}

const styles = StyleSheet.create({
  pages: { position: 'absolute', top: 0, bottom: 0, left: 0 },
  page: { position: 'absolute', top: 0, bottom: 0 },
})
