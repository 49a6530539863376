/**
 * Scales the ratio to the width: 320 with 9 and 16 gives 180. `ratioWidth` must not be 0.
 */
export const calculateHeight = (width: number, ratioHeight: number, ratioWidth: number) =>
  (width * ratioHeight) / ratioWidth
