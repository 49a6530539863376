/*
 * Checks `nextSize` with the old size, the new layout and the expected size. From 100 by 50, a
 * layout of 120 by 60 is taken, while 120 by 50 changes nothing.
 */
import { nextSize } from './useComponentSize'

test.each([
  ['uses the first layout', [0, 0], [100, 50], [100, 50]],
  ['ignores a layout in which only the width has changed', [100, 50], [120, 50], [100, 50]],
  ['uses a layout in which width and height have changed', [100, 50], [120, 60], [120, 60]],
  ['ignores a layout whose height is not known yet', [100, 50], [120, 0], [100, 50]],
] as const)('%s', (_case, [width, height], [newWidth, newHeight], expected) => {
  const size = nextSize({ width, height }, { width: newWidth, height: newHeight })
  expect([size.width, size.height]).toEqual(expected)
})
