import type { SharedValue } from 'react-native-reanimated'

/** Whether the drawer or its pages stand still. The end of a mouse's drag counts as a press, too: it is meant for nothing. */
export const areAtRest = (...values: SharedValue<number>[]) =>
  values.every((value) => Number.isInteger(value.get()))
