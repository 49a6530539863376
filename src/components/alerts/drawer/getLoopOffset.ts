import { clamp } from 'react-native-reanimated'

/**
 * Returns the horizontal offset of a page in page widths: 0 for the page in front, up to 1 on the right, and down to -1
 * on the left. The pages form a loop, so each page is on the side where it is nearer.
 */
export function getLoopOffset(page: number, position: number, total: number): number {
  'worklet'
  const half = total / 2
  const ahead = page - position + half
  const offset = ahead - Math.floor(ahead / total) * total - half
  // Limit the offset of distant pages to 1 or -1, so that their styles don't change while other pages move.
  return clamp(offset, -1, 1)
}
