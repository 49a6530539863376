import { clamp } from 'react-native-reanimated'

/** How many pages a page stands right (or left, below 0) of the one in front, the shorter way round the loop: one at most. */
export function getLoopOffset(page: number, position: number, total: number): number {
  'worklet'
  const half = total / 2
  const ahead = page - position + half
  const offset = ahead - Math.floor(ahead / total) * total - half
  // Further pages stay where the neighbours are, out of sight, and need no drawing while the others move.
  return clamp(offset, -1, 1)
}
