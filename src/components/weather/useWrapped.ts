import { useCallback, useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'

/** Detects whether the details have wrapped below the temperature, because there is no room beside it. */
export function useWrapped() {
  const [wrapped, setWrapped] = useState(false)
  const onDetailsLayout = useCallback(
    ({ nativeEvent }: LayoutChangeEvent) => setWrapped(nativeEvent.layout.x <= 0),
    [],
  )
  return { wrapped, onDetailsLayout }
}
