import { useWindowDimensions } from 'react-native'

/** Puts each part of a sentence on its own line. With a large font, the parts may not fit and wrap like normal text. */
export function useLines(...lines: string[]): string {
  const { fontScale } = useWindowDimensions()
  return lines.join(fontScale > 1 ? ' ' : '\n')
}
