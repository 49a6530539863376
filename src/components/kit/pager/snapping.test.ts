import { computeScrollClamp, computeShortsIndex, computeSnapTarget } from './snapping'

const headerHeight = 1000
const itemHeight = 800

it.each([
  ['a short drag leaves the page', 0, 1000, 1100, 0, 1000],
  ['a longer one turns it', 0, 1000, 1130, 0, 1800],
  ['so does a fast finger', 1, 1800, 1810, -0.4, 2600],
  ['back again', 1, 1800, 1670, 0, 1000],
  ['and fast', 2, 2600, 2590, 0.4, 1800],
  ['the last page stays', 3, 3400, 3700, -2, 3400],
  ['from the first page back into the header', 0, 1000, 950, 0, undefined],
  ['also when the finger only starts on that way', 0, 1000, 1000, 0.2, undefined],
  ['whatever page leads there', 1, 1100, 990, 0, undefined],
])('%s', (_, startIdx, dragStartOffset, endY, rawVelocityY, offset) => {
  const drag = { startIdx, dragStartOffset, endY, rawVelocityY, maxIdx: 3, headerHeight, itemHeight }
  expect(computeSnapTarget(drag)).toMatchObject(
    offset === undefined
      ? { shouldSnap: false }
      : { shouldSnap: true, offset, targetIdx: (offset - headerHeight) / itemHeight },
  )
})

it.each([
  [2, 2000, 2280],
  [2, 3000, 2920],
  [0, 1400, 1320],
  [0, 300, undefined],
  [2, 2280, undefined],
])('page %i, dragged to %i, is held at %s', (index, y, offset) => {
  expect(computeScrollClamp(y, index, headerHeight, itemHeight)).toEqual(
    offset === undefined ? { clamped: false } : { clamped: true, offset },
  )
})

it('from half of the height on, the next page counts as the nearest', () => {
  expect([1399, 1400].map((y) => computeShortsIndex(y, headerHeight, itemHeight))).toEqual([0, 1])
})
