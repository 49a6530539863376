import { useDeferredValue } from 'react'
import { useWindowDimensions } from 'react-native'

const SHORTEST_TABLET_SIDE = 600

/** A screen mounts in its phone layout; a tablet's follows with the next draw. */
export function useDeviceInfo() {
  const { width, height } = useWindowDimensions()
  const isTablet = useDeferredValue(Math.min(width, height) >= SHORTEST_TABLET_SIDE, false)
  return { isTablet, isLandscape: width > height }
}
