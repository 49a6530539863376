import { PixelRatio } from 'react-native'

/**
 * Image paths, relative to the image service's base URL ("…/resources/images"):
 * /{ratio}/{sourceWidth}/{width}/{crop}/{quality}/{file}, or /{ratio}/{width}/{file} in the legacy format.
 */
const imageExtractionRegexNew = /\/\d+x\d+\/(?:\d+|full)\/\d+\/[^/]+\/\d+\/([^/?#]+)/
const imageExtractionRegexLegacy = /\/\d+x\d+\/\d+\/([^/?#]+)/

type ImageDimensions = '36x25' | '16x9' | '1x1'

type ServiceImage = {
  filename: string
  /** In density-independent pixels. */
  width: number
  dimensions: ImageDimensions
  useNewRendering?: boolean
}

/** Images do not look sharper beyond two pixels per point, but use more data and memory. */
const MAX_PIXEL_RATIO = 2
const pixelsPerPoint = () => Math.min(PixelRatio.get(), MAX_PIXEL_RATIO)

/** Converts a width in pixels to the layout width that `generateImageServicePath` expects. */
export const toLayoutWidth = (pixels: number) => pixels / pixelsPerPoint()

export function generateImageServicePath({ filename, width, dimensions, useNewRendering }: ServiceImage) {
  const wide = Math.round(width * pixelsPerPoint())
  return useNewRendering
    ? `/${dimensions}/full/${wide}/center/90/${filename}`
    : `/${dimensions}/${wide}/${filename}`
}

/**
 * Reads file name and format of an image path, so that the image can be requested in another size. The file name is
 * empty when the path has neither format.
 */
export function extractFilenameAndRenderingType(path: string) {
  const recent = imageExtractionRegexNew.exec(path)?.[1]
  if (recent) return { filename: recent, useNewRendering: true }
  return { filename: imageExtractionRegexLegacy.exec(path)?.[1] ?? '', useNewRendering: false }
}
