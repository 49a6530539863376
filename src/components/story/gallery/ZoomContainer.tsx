/*
 * Enlarges and shifts its children through two gestures that run together. The gestures write
 * shared values, and the animated style turns these into a transform without a React render.
 * Whether the content counts as enlarged is the parent's state: the end of a pinch reports it
 * through `onZoomChange`, and the returned `isZoomed` switches the drag on. When it turns false,
 * an effect animates everything back.
 */
import { useEffect, useMemo, type ReactNode } from 'react'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

const MAX_SCALE = 6

type ZoomContainerProps = {
  width: number
  height: number
  isZoomed: boolean
  onZoomChange(isZoomed: boolean): void
  children: ReactNode
}

/** Lets the reader enlarge the content with two fingers, and then drag it with one finger as far as its edges. */
export function ZoomContainer({ width, height, isZoomed, onZoomChange, children }: ZoomContainerProps) {
  const scale = useSharedValue(1)
  const from = useSharedValue({ scale: 1, x: 0, y: 0 })
  const x = useSharedValue(0)
  const y = useSharedValue(0)

  useEffect(() => {
    if (isZoomed) return
    scale.set(withTiming(1))
    x.set(withTiming(0))
    y.set(withTiming(0))
  }, [isZoomed, scale, x, y])

  const gesture = useMemo(() => {
    const within = (offset: number, size: number) => {
      'worklet'
      // Scaling keeps the centre in place, so half of the additional size sticks out on each side.
      // A width of 390 at scale 2 gives 195, and the offset stays from -195 to 195. At scale 1 it
      // can only be 0.
      const room = (size * (scale.get() - 1)) / 2
      return Math.max(-room, Math.min(room, offset))
    }
    const saveStart = () => {
      'worklet'
      from.set({ scale: scale.get(), x: x.get(), y: y.get() })
    }
    const pinch = Gesture.Pinch()
      .onStart(saveStart)
      .onUpdate((event) => {
        // Set the scale before the offsets, because `within` reads it. While the reader pinches
        // inwards, the room shrinks and the offsets are pulled back with it.
        scale.set(Math.max(1, Math.min(MAX_SCALE, from.get().scale * event.scale)))
        x.set(within(x.get(), width))
        y.set(within(y.get(), height))
      })
      .onEnd(() => scheduleOnRN(onZoomChange, scale.get() > 1))
    const pan = Gesture.Pan()
      .enabled(isZoomed)
      .maxPointers(1)
      .onStart(saveStart)
      .onUpdate(({ translationX, translationY }) => {
        x.set(within(from.get().x + translationX, width))
        y.set(within(from.get().y + translationY, height))
      })
    return Gesture.Simultaneous(pinch, pan)
  }, [width, height, isZoomed, onZoomChange, scale, from, x, y])

  const style = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: scale.get() }],
  }))

  return (
    // While the image is not enlarged, vertical drags scroll the story.
    <GestureDetector gesture={gesture} touchAction={isZoomed ? 'none' : 'pan-y'}>
      <Animated.View style={[{ width, height }, style]}>{children}</Animated.View>
    </GestureDetector>
  )
}
