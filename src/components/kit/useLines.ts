import { useWindowDimensions } from 'react-native'

/** Puts each part of a sentence on a line of its own. Large text may not fit there and flows instead. */
export function useLines(...lines: string[]): string {
  const { fontScale } = useWindowDimensions()
  return lines.join(fontScale > 1 ? ' ' : '\n')
}
