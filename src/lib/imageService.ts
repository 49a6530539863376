import { PixelRatio } from 'react-native'

/**
 * Paths below the image service's base URL ("…/resources/images"). The new rendering names ratio,
 * source width, width, crop and quality before the file; the legacy one only ratio and width.
 */
const imageExtractionRegexNew = /\/\d+x\d+\/(?:\d+|full)\/\d+\/[^/]+\/\d+\/([^/?#]+)/
const imageExtractionRegexLegacy = /\/\d+x\d+\/\d+\/([^/?#]+)/

type ImageDimensions = '36x25' | '16x9' | '1x1'

type ServiceImage = {
  filename: string
  /** In points. */
  width: number
  dimensions: ImageDimensions
  useNewRendering?: boolean
}

/** More pixels for each point make no picture look sharper, but cost data and memory. */
const MAX_PIXEL_RATIO = 2
const pixelsPerPoint = () => Math.min(PixelRatio.get(), MAX_PIXEL_RATIO)

/** The width at which a picture is asked for in so many pixels. */
export const widthOfPixels = (pixels: number) => pixels / pixelsPerPoint()

export function generateImageServicePath({ filename, width, dimensions, useNewRendering }: ServiceImage) {
  const wide = Math.round(width * pixelsPerPoint())
  return useNewRendering
    ? `/${dimensions}/full/${wide}/center/90/${filename}`
    : `/${dimensions}/${wide}/${filename}`
}

/** The file behind an image path, to ask for it in another size; an empty name when it has none. */
export function extractFilenameAndRenderingType(path: string) {
  const recent = imageExtractionRegexNew.exec(path)?.[1]
  if (recent) return { filename: recent, useNewRendering: true }
  return { filename: imageExtractionRegexLegacy.exec(path)?.[1] ?? '', useNewRendering: false }
}
