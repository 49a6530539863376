import type { SharedValue } from 'react-native-reanimated'

/**
 * Whether the drawer and its pages have settled: their values are then whole numbers. Press handlers check this,
 * because releasing the mouse after a drag also triggers a press.
 */
export const haveSettled = (...values: SharedValue<number>[]) =>
  values.every((value) => Number.isInteger(value.get()))
