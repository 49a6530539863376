/** Width of the cropped area, and its position in the original image. */
type Source = { width: number; crop: string }

const sources = {
  '16x9': { width: 1280, crop: 'center' },
  '36x25': { width: 1036, crop: '122x0' },
  '1x1': { width: 720, crop: '280x0' },
}

/** Returns an image's path at the image service, in the format that the content service's responses use. */
export const imagePath = (
  ratio: keyof typeof sources,
  width: number,
  file: string,
  source: Source = sources[ratio],
) => `/resources/images/${ratio}/${source.width}/${width}/${source.crop}/90/${file}`
