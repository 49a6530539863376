import { useEffect, useState } from 'react'
import { ActivityIndicator, type StyleProp, type ViewStyle } from 'react-native'

/** Readers notice a wait after this time. During a shorter wait, a spinner would only flash. */
const NOTICED_WAIT_MS = 300

export function LateSpinner({ style }: { style?: StyleProp<ViewStyle> }) {
  const [isNoticed, setIsNoticed] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setIsNoticed(true), NOTICED_WAIT_MS)
    return () => clearTimeout(timer)
  }, [])
  return isNoticed && <ActivityIndicator size="large" style={style} />
}
