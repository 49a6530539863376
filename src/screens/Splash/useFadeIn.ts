import { useEffect, useState } from 'react'
import { Animated } from 'react-native'

const FADE_MS = 400
/** After this time, everything is visible, even if the animation was interrupted or never ran. */
const FADE_TIMEOUT_MS = 450

export function useFadeIn(): Animated.Value {
  const [opacity] = useState(() => new Animated.Value(0))

  useEffect(() => {
    const fade = Animated.timing(opacity, { toValue: 1, duration: FADE_MS, useNativeDriver: false })
    const frame = requestAnimationFrame(() => fade.start())
    const latest = setTimeout(() => opacity.setValue(1), FADE_TIMEOUT_MS)
    return () => {
      cancelAnimationFrame(frame)
      clearTimeout(latest)
      fade.stop()
    }
  }, [opacity])

  return opacity
}
