import { useCallback, useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'

/** Whether the details have found no room beside the temperature, and so begin a line of their own. */
export function useWrapped() {
  const [wrapped, setWrapped] = useState(false)
  const onDetailsLayout = useCallback(
    ({ nativeEvent }: LayoutChangeEvent) => setWrapped(nativeEvent.layout.x <= 0),
    [],
  )
  return { wrapped, onDetailsLayout }
}
