/** How many pages a page stands right (or left, below 0) of the one in front, the shorter way round the loop. */
export function getLoopOffset(page: number, position: number, total: number): number {
  'worklet'
  const half = total / 2
  const ahead = page - position + half
  return ahead - Math.floor(ahead / total) * total - half
}
