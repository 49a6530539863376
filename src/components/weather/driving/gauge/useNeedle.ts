import { useContext, useEffect, useRef, type RefObject } from 'react'
import type { View } from 'react-native'
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { InViewContext, useHasComeNear } from '@/components/kit/inView'
import { valueToRotationDeg } from './valueToRotationDeg'

const sweep = { duration: 700, easing: Easing.out(Easing.cubic) }

/**
 * Rotates the needle of the gauge to the score. Inside an `InViewContext`, the needle starts at 0 and moves to the
 * score when the `sentinel` view becomes visible. Without this context, and for later scores, there is no animation.
 */
export function useNeedle(score: number, sentinel: RefObject<View | null>) {
  const angle = useSharedValue(valueToRotationDeg(0))
  const isObserved = useContext(InViewContext) !== null
  const isVisible = useHasComeNear(sentinel, 0)
  const hasStarted = useRef(false)
  const target = valueToRotationDeg(score)

  useEffect(() => {
    if (!isVisible) return
    angle.set(isObserved && !hasStarted.current ? withTiming(target, sweep) : target)
    hasStarted.current = true
  }, [angle, isObserved, isVisible, target])

  return {
    isObserved,
    needleStyle: useAnimatedStyle(() => ({ transform: [{ rotate: `${angle.get()}deg` }] })),
  }
}
