/**
 * Computes a 16:9 box: a width of 320 gives a height of 180.
 */
export const getVideoSize = (width: number) => ({ width, height: (width * 9) / 16 })
