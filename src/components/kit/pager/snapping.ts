/** Calculates how pages below a freely scrolling header follow a finger, and where they stop. */

/** Maximum distance by which a drag can move a page, as a share of the page's height. */
const MAX_DRAG_SHARE = 0.4
/** A drag over more than this share of a page's height moves to the next or previous page. */
const MIN_SNAP_SHARE = 0.15
/** Minimum speed of a flick, in points per millisecond. Even a short flick moves to another page. */
const MIN_SNAP_SPEED = 0.3

export const isInShortsSection = (y: number, headerHeight: number) => headerHeight > 0 && y >= headerHeight

export const computeShortsIndex = (y: number, headerHeight: number, itemHeight: number) =>
  Math.round((y - headerHeight) / itemHeight)

export const computeSnapOffset = (index: number, headerHeight: number, itemHeight: number) =>
  headerHeight + index * itemHeight

type Clamp = { clamped: false } | { clamped: true; offset: number }

/**
 * Limits how far a drag moves a page. The first page can be dragged down any distance, because the header is above it.
 */
export function computeScrollClamp(
  y: number,
  index: number,
  headerHeight: number,
  itemHeight: number,
): Clamp {
  const place = computeSnapOffset(index, headerHeight, itemHeight)
  const lower = index === 0 ? 0 : place - MAX_DRAG_SHARE * itemHeight
  const offset = Math.min(Math.max(y, lower), place + MAX_DRAG_SHARE * itemHeight)
  return offset === y ? { clamped: false } : { clamped: true, offset }
}

type EndOfDrag = {
  endY: number
  dragStartOffset: number
  /** Velocity of the finger in points per millisecond. Negative when the finger moves up. */
  rawVelocityY: number
  /** Index of the visible page at the start of the drag. */
  startIdx: number
  maxIdx: number
  headerHeight: number
  itemHeight: number
}

type SnapTarget = { shouldSnap: false } | { shouldSnap: true; targetIdx: number; offset: number }

/**
 * Returns the page to snap to after a drag: the page where the drag started, or the next or previous one. A drag that
 * ends in the header, or moves from the first page towards the header, doesn't snap.
 */
export function computeSnapTarget(drag: EndOfDrag): SnapTarget {
  const { endY, dragStartOffset, rawVelocityY, startIdx, maxIdx, headerHeight, itemHeight } = drag
  if (itemHeight <= 0 || !isInShortsSection(endY, headerHeight)) return { shouldSnap: false }
  const distance = endY - dragStartOffset
  if (startIdx === 0 && (distance < 0 || rawVelocityY > 0)) return { shouldSnap: false }

  const threshold = MIN_SNAP_SHARE * itemHeight
  let targetIdx = startIdx
  if (distance > threshold || rawVelocityY < -MIN_SNAP_SPEED) targetIdx = Math.min(startIdx + 1, maxIdx)
  else if (distance < -threshold || rawVelocityY > MIN_SNAP_SPEED) targetIdx = Math.max(startIdx - 1, 0)
  return { shouldSnap: true, targetIdx, offset: computeSnapOffset(targetIdx, headerHeight, itemHeight) }
}
