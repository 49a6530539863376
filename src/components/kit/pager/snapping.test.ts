/*
 * Runs the pure scroll calculations on plain numbers, without rendering a pager. The cases cover
 * where a finished drag snaps, how far a running drag may pull a page, and which page counts as
 * nearest.
 */
import { computeScrollClamp, computeShortsIndex, computeSnapTarget } from './snapping'

/**
 * With these sizes the pages start at 1000, 1800, 2600 and 3400. A drag must exceed 120 points
 * (0.15 * 800) to change the page without a flick.
 */
const headerHeight = 1000
const itemHeight = 800

it.each([
  ['a short drag returns to the same page', 0, 1000, 1100, 0, 1000],
  ['a longer drag moves to the next page', 0, 1000, 1130, 0, 1800],
  ['a short but fast drag moves to the next page', 1, 1800, 1810, -0.4, 2600],
  ['a drag back moves to the previous page', 1, 1800, 1670, 0, 1000],
  ['a short but fast drag back moves to the previous page', 2, 2600, 2590, 0.4, 1800],
  ['a drag on the last page returns to it', 3, 3400, 3700, -2, 3400],
  ['a drag from the first page back into the header does not snap', 0, 1000, 950, 0, undefined],
  [
    'a fast drag towards the header does not snap, even if it has hardly moved',
    0,
    1000,
    1000,
    0.2,
    undefined,
  ],
  ['a drag that starts on a later page and reaches the header does not snap', 1, 1100, 990, 0, undefined],
])('%s', (_, startIdx, dragStartOffset, endY, rawVelocityY, offset) => {
  const drag = { startIdx, dragStartOffset, endY, rawVelocityY, maxIdx: 3, headerHeight, itemHeight }
  // The expected index follows from the offset: 1800 gives (1800 - 1000) / 800 = 1.
  expect(computeSnapTarget(drag)).toMatchObject(
    offset === undefined
      ? { shouldSnap: false }
      : { shouldSnap: true, offset, targetIdx: (offset - headerHeight) / itemHeight },
  )
})

// Page 2 may move 320 points either way, from 2280 to 2920. A position exactly on the limit is
// left alone.
it.each([
  [2, 2000, 2280],
  [2, 3000, 2920],
  [0, 1400, 1320],
  [0, 300, undefined],
  [2, 2280, undefined],
])('a drag from page %i to the offset %i is stopped at %s', (index, y, offset) => {
  expect(computeScrollClamp(y, index, headerHeight, itemHeight)).toEqual(
    offset === undefined ? { clamped: false } : { clamped: true, offset },
  )
})

it('from half of the height on, the next page counts as the nearest', () => {
  expect([1399, 1400].map((y) => computeShortsIndex(y, headerHeight, itemHeight))).toEqual([0, 1])
})
