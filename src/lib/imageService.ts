import { PixelRatio } from 'react-native'

/**
 * The two formats of image paths, which start after "/resources/images" in the URL:
 * /{ratio}/{sourceWidth}/{width}/{crop}/{quality}/{file}, and the legacy format /{ratio}/{width}/{file}.
 */
const imageExtractionRegexNew = /\/\d+x\d+\/(?:\d+|full)\/\d+\/[^/]+\/\d+\/([^/?#]+)/
const imageExtractionRegexLegacy = /\/\d+x\d+\/\d+\/([^/?#]+)/

type ImageDimensions = '36x25' | '16x9' | '1x1'

type ServiceImage = {
  filename: string
  /** Layout width, in density-independent pixels. */
  width: number
  dimensions: ImageDimensions
  useNewRendering?: boolean
}

/**
 * Limits the resolution of images. On screens with a higher pixel ratio, larger images would look no sharper, but use
 * more data and memory.
 */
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
 * Reads the file name and the format of an image path, so that the image can be requested in another size. The file
 * name is empty if the format is unknown.
 */
export function extractFilenameAndRenderingType(path: string) {
  const recent = imageExtractionRegexNew.exec(path)?.[1]
  if (recent) return { filename: recent, useNewRendering: true }
  return { filename: imageExtractionRegexLegacy.exec(path)?.[1] ?? '', useNewRendering: false }
}
