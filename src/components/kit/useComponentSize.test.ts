import { nextSize } from './useComponentSize'

test.each([
  ['the first layout', [0, 0], [100, 50], [100, 50]],
  ['only the width changed', [100, 50], [120, 50], [100, 50]],
  ['both sides changed', [100, 50], [120, 60], [120, 60]],
  ['a side is not known yet', [100, 50], [120, 0], [100, 50]],
] as const)('%s', (_case, [width, height], [newWidth, newHeight], expected) => {
  const size = nextSize({ width, height }, { width: newWidth, height: newHeight })
  expect([size.width, size.height]).toEqual(expected)
})
