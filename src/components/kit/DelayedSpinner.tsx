import { useEffect, useState } from 'react'
import { ActivityIndicator, type StyleProp, type ViewStyle } from 'react-native'

/** Readers notice a wait after this time. During a shorter wait, a spinner would only flash. */
const DELAY_MS = 300

export function DelayedSpinner({ style }: { style?: StyleProp<ViewStyle> }) {
  const [isVisible, setIsNoticed] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setIsNoticed(true), DELAY_MS)
    return () => clearTimeout(timer)
  }, [])
  return isVisible && <ActivityIndicator size="large" style={style} />
}
