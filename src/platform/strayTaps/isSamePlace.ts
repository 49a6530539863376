type Place = { x: number; y: number }

/**
 * Longest distance between the two taps of a double tap, in density-independent pixels. It is half the size of a
 * button: a tap farther away may be meant for the next button.
 */
const MAX_DISTANCE = 24

export const isSamePlace = (one: Place, other: Place) =>
  Math.hypot(one.x - other.x, one.y - other.y) < MAX_DISTANCE
