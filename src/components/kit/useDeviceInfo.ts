import { useLayoutEffect, useReducer } from 'react'
import { useWindowDimensions } from 'react-native'

const isTabletSide = (_wasTablet: boolean, shortestSide: number) => shortestSide >= 600

/** A screen mounts in its phone layout; a tablet's takes its place before anything is seen. */
export function useDeviceInfo() {
  const { width, height } = useWindowDimensions()
  const [isTablet, measure] = useReducer(isTabletSide, false)
  useLayoutEffect(() => measure(Math.min(width, height)), [width, height])
  return { isTablet, isLandscape: width > height }
}
