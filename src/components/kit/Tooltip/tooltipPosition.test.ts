/*
 * Checks the position arithmetic with plain numbers, without rendering a component. The tables
 * exercise the limits: the margin of 16 inside the window for the bubble, and the distance of 8
 * from the corners for the arrow.
 */
import { getArrowPosition, getContainerPosition } from './tooltipPosition'

const phone = { width: 360, height: 800 }

describe('getContainerPosition', () => {
  // The right-edge case starts at 350 + 16 = 366, but the limit is 360 - 16 - 100 = 244. For the
  // bubble 900 high, the limit is 800 - 16 - 900 = -116, so the upper margin of 16 wins.
  it.each([
    [
      'places the bubble next to its anchor',
      { x: 20, y: 100 },
      'bottom',
      300,
      50,
      phone,
      { left: 20, top: 116, width: 300 },
    ],
    [
      'makes the bubble narrower than the window',
      { x: 20, y: 100 },
      'top',
      300,
      50,
      { width: 320, height: 800 },
      { left: 16, top: 84, width: 288 },
    ],
    [
      'keeps the bubble inside the right edge of the window',
      { x: 350, y: 100 },
      'right',
      100,
      50,
      phone,
      { left: 244, top: 100, width: 100 },
    ],
    [
      'keeps the bubble inside the left and the upper edge of the window',
      { x: 5, y: 5 },
      'left',
      100,
      50,
      phone,
      { left: 16, top: 16, width: 100 },
    ],
    [
      'keeps the bubble above the lower edge of the window',
      { x: 20, y: 790 },
      'bottom',
      100,
      50,
      phone,
      { left: 20, top: 734, width: 100 },
    ],
    [
      'places a bubble that is taller than the window at the top',
      { x: 20, y: 790 },
      'bottom',
      100,
      900,
      phone,
      { left: 20, top: 16, width: 100 },
    ],
  ] as const)('%s', (_case, anchor, direction, maxWidth, height, window, expected) => {
    // The height is returned unchanged, so the table leaves it out.
    expect(getContainerPosition(anchor, direction, maxWidth, height, window)).toEqual({ ...expected, height })
  })
})

describe('getArrowPosition', () => {
  const box = { left: 20, top: 100, width: 200, height: 60 }

  // Along the width of 200, the farthest place is 200 - 16 - 8 = 176, so the offset 500 gives left
  // 20 + 176 = 196. The offset -50 would give -42 and is raised to 8, hence top 108.
  it.each([
    ['top', 0, { left: 28, top: 84, rotation: '0deg' }],
    ['bottom', 30, { left: 58, top: 160, rotation: '180deg' }],
    ['bottom', 500, { left: 196, top: 160, rotation: '180deg' }],
    ['left', 500, { left: 4, top: 136, rotation: '270deg' }],
    ['right', -50, { left: 220, top: 108, rotation: '90deg' }],
  ] as const)('places an arrow that points to the %s with the offset %d', (direction, offset, expected) => {
    expect(getArrowPosition(box, direction, offset)).toEqual(expected)
  })
})
