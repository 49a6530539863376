import { clamp } from 'react-native-reanimated'

/**
 * Returns the horizontal offset of a page in page widths, by the shorter way round the loop: 0 for the page in front,
 * up to 1 to the right and -1 to the left.
 */
export function getLoopOffset(page: number, position: number, total: number): number {
  'worklet'
  const half = total / 2
  const ahead = page - position + half
  const offset = ahead - Math.floor(ahead / total) * total - half
  // Limit the offset of distant pages to 1 or -1, so that their styles don't change while other pages move.
  return clamp(offset, -1, 1)
}
