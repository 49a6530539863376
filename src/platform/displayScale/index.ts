/*
 * Joins both scales, so a change of either gives another string, such as "3 1" and "3 1.3".
 */
import { useWindowDimensions } from 'react-native'
import type { UseDisplayScale } from './types'

export const useDisplayScale: UseDisplayScale = () => {
  const { scale, fontScale } = useWindowDimensions()
  return `${scale} ${fontScale}`
}
