/** How pages that stand below a freely scrolling header move with a finger, and where they rest. */

/** Of its height, so much may a drag carry a page away from its place. */
const LONGEST_DRAG = 0.4
/** A drag over more than this share of a page turns it. */
const TURNING_SHARE = 0.15
/** So does a finger that is faster when it lets go, in points a millisecond. */
const TURNING_SPEED = 0.3

export const isInShortsSection = (y: number, headerHeight: number) => headerHeight > 0 && y >= headerHeight

export const computeShortsIndex = (y: number, headerHeight: number, itemHeight: number) =>
  Math.round((y - headerHeight) / itemHeight)

export const computeSnapOffset = (index: number, headerHeight: number, itemHeight: number) =>
  headerHeight + index * itemHeight

type Clamp = { clamped: false } | { clamped: true; offset: number }

/** Holds a dragged page near its place; only from the first one the way back, into the header, is open. */
export function computeScrollClamp(
  y: number,
  index: number,
  headerHeight: number,
  itemHeight: number,
): Clamp {
  const place = computeSnapOffset(index, headerHeight, itemHeight)
  const lower = index === 0 ? 0 : place - LONGEST_DRAG * itemHeight
  const offset = Math.min(Math.max(y, lower), place + LONGEST_DRAG * itemHeight)
  return offset === y ? { clamped: false } : { clamped: true, offset }
}

type EndOfDrag = {
  endY: number
  dragStartOffset: number
  /** Of the finger: below 0 on its way up. */
  rawVelocityY: number
  /** The page that was in front when the drag began. */
  startIdx: number
  maxIdx: number
  headerHeight: number
  itemHeight: number
}

type SnapTarget = { shouldSnap: false } | { shouldSnap: true; targetIdx: number; offset: number }

/** The page that comes to the top after a drag: the same one, or a neighbour. The header is left as it stands. */
export function computeSnapTarget(drag: EndOfDrag): SnapTarget {
  const { endY, dragStartOffset, rawVelocityY, startIdx, maxIdx, headerHeight, itemHeight } = drag
  if (itemHeight <= 0 || !isInShortsSection(endY, headerHeight)) return { shouldSnap: false }
  const distance = endY - dragStartOffset
  if (startIdx === 0 && (distance < 0 || rawVelocityY > 0)) return { shouldSnap: false }

  const threshold = TURNING_SHARE * itemHeight
  let targetIdx = startIdx
  if (distance > threshold || rawVelocityY < -TURNING_SPEED) targetIdx = Math.min(startIdx + 1, maxIdx)
  else if (distance < -threshold || rawVelocityY > TURNING_SPEED) targetIdx = Math.max(startIdx - 1, 0)
  return { shouldSnap: true, targetIdx, offset: computeSnapOffset(targetIdx, headerHeight, itemHeight) }
}
