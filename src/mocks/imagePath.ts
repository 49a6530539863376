/** How wide the picture was that the service cut, and where it cut it. */
type Source = { width: number; crop: string }

const sources = {
  '16x9': { width: 1280, crop: 'center' },
  '36x25': { width: 1036, crop: '122x0' },
  '1x1': { width: 720, crop: '280x0' },
}

/** A picture as the content service names it: a path of the image service. */
export const imagePath = (
  ratio: keyof typeof sources,
  width: number,
  file: string,
  source: Source = sources[ratio],
) => `/resources/images/${ratio}/${source.width}/${width}/${source.crop}/90/${file}`
