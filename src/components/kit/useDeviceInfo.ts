import { useLayoutEffect, useReducer } from 'react'
import { useWindowDimensions } from 'react-native'

const isTabletSide = (_wasTablet: boolean, shortestSide: number) => shortestSide >= 600

/** `isTablet` is false in the first render. On a tablet, a layout effect corrects it before anything is visible. */
export function useDeviceInfo() {
  const { width, height } = useWindowDimensions()
  const [isTablet, measure] = useReducer(isTabletSide, false)
  useLayoutEffect(() => measure(Math.min(width, height)), [width, height])
  return { isTablet, isLandscape: width > height }
}
