import { useWindowDimensions } from 'react-native'

/**
 * Puts each part of a sentence on its own line. With a large font, a part may not fit on one line, so the whole
 * sentence wraps like normal text.
 */
export function useLines(...lines: string[]): string {
  const { fontScale } = useWindowDimensions()
  return lines.join(fontScale > 1 ? ' ' : '\n')
}
