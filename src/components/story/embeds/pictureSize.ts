/** Size of a 16:9 image or video. */
export const pictureSize = (width: number) => ({ width, height: (width * 9) / 16 })
