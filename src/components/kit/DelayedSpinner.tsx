import { useEffect, useState } from 'react'
import { ActivityIndicator, type StyleProp, type ViewStyle } from 'react-native'

/** Delay before the spinner appears. If loading takes less time, a spinner would only flash. */
const DELAY_MS = 300

export function DelayedSpinner({ style }: { style?: StyleProp<ViewStyle> }) {
  const [isVisible, setIsVisible] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setIsVisible(true), DELAY_MS)
    return () => clearTimeout(timer)
  }, [])
  return isVisible && <ActivityIndicator size="large" style={style} />
}
