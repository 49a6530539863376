/** Size of a 16:9 image or video. */
export const getVideoSize = (width: number) => ({ width, height: (width * 9) / 16 })
