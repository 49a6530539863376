export const ARROW_CONSTANTS = {
  /** Width of the triangle that is drawn as the arrow. */
  ARROW_SIZE: 16,
  /** Size of the view that contains the triangle. */
  ARROW_HEIGHT: 16,
  ARROW_WIDTH: 16,
  /** Minimum distance between the arrow and a corner of the bubble. */
  ARROW_OFFSET_FROM_EDGE: 8,
} as const

const { ARROW_HEIGHT, ARROW_WIDTH, ARROW_OFFSET_FROM_EDGE } = ARROW_CONSTANTS
const DISTANCE_FROM_ANCHOR = 16
const WINDOW_MARGIN = 16

export type ArrowDirection = 'top' | 'bottom' | 'left' | 'right'
type Point = { x: number; y: number }
type Size = { width: number; height: number }
type Box = Size & { left: number; top: number }

const steps: Record<ArrowDirection, Point> = {
  top: { x: 0, y: -DISTANCE_FROM_ANCHOR },
  bottom: { x: 0, y: DISTANCE_FROM_ANCHOR },
  left: { x: -DISTANCE_FROM_ANCHOR, y: 0 },
  right: { x: DISTANCE_FROM_ANCHOR, y: 0 },
}

/**
 * Moves the left or upper edge of a bubble so that the bubble stays inside the window. If the bubble is too long, only
 * this edge stays inside.
 */
const keepInside = (start: number, length: number, windowLength: number) =>
  Math.max(WINDOW_MARGIN, Math.min(start, windowLength - WINDOW_MARGIN - length))

/** Position and size of the bubble, in window coordinates. */
export function getContainerPosition(
  anchor: Point,
  direction: ArrowDirection,
  maxWidth: number,
  height: number,
  window: Size,
): Box {
  const step = steps[direction]
  const width = Math.min(maxWidth, window.width - 2 * WINDOW_MARGIN)
  return {
    left: keepInside(anchor.x + step.x, width, window.width),
    top: keepInside(anchor.y + step.y, height, window.height),
    width,
    height,
  }
}

/** Position and rotation of the arrow beside the bubble. At 0 degrees, the arrow points up. */
export function getArrowPosition(box: Box, direction: ArrowDirection, offset: number) {
  const along = (edge: number, length: number) => {
    const farthest = edge - length - ARROW_OFFSET_FROM_EDGE
    return Math.max(ARROW_OFFSET_FROM_EDGE, Math.min(farthest, ARROW_OFFSET_FROM_EDGE + offset))
  }
  const left = box.left + along(box.width, ARROW_WIDTH)
  const top = box.top + along(box.height, ARROW_HEIGHT)

  switch (direction) {
    case 'top':
      return { left, top: box.top - ARROW_HEIGHT, rotation: '0deg' }
    case 'bottom':
      return { left, top: box.top + box.height, rotation: '180deg' }
    case 'left':
      return { left: box.left - ARROW_WIDTH, top, rotation: '270deg' }
    case 'right':
      return { left: box.left + box.width, top, rotation: '90deg' }
  }
}
