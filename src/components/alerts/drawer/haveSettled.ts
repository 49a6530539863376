import type { SharedValue } from 'react-native-reanimated'

/**
 * Whether the drawer and its pages have stopped moving. Their positions are fractions until they stop.
 * Press handlers check this, because releasing the mouse after a drag also triggers a press.
 */
export const haveSettled = (...values: SharedValue<number>[]) =>
  values.every((value) => Number.isInteger(value.get()))
