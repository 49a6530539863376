/** The space of a picture or a video of the usual proportions. */
export const pictureSize = (width: number) => ({ width, height: (width * 9) / 16 })
