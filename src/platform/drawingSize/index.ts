/*
 * Builds the string from both scales, so that neither can change unnoticed.
 */
import { useWindowDimensions } from 'react-native'
import type { UseDrawingSize } from './types'

export const useDrawingSize: UseDrawingSize = () => {
  const { scale, fontScale } = useWindowDimensions()
  return `${scale} ${fontScale}`
}
