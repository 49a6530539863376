import { Dimensions } from 'react-native'
import { generateImageServicePath } from '@/lib/imageService'

const SMALL_WIDTH = 112

/** Returns the URL of a card's image. If `fileName` is already a URL, returns it unchanged. */
export function createImage(
  mediaBaseUrl: string,
  fileName: string | undefined,
  isLarge: boolean,
  useNewRendering = false,
): string {
  if (!fileName || fileName.startsWith('http')) return fileName ?? ''
  return (
    mediaBaseUrl +
    generateImageServicePath({
      filename: fileName,
      width: isLarge ? Dimensions.get('window').width : SMALL_WIDTH,
      dimensions: isLarge ? '36x25' : '1x1',
      useNewRendering,
    })
  )
}
