type Place = { x: number; y: number }

/** In points: half a button, as the next one may be meant. */
const LONGEST_WAY = 24

export const isSamePlace = (one: Place, other: Place) =>
  Math.hypot(one.x - other.x, one.y - other.y) < LONGEST_WAY
