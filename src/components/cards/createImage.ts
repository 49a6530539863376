import { Dimensions } from 'react-native'
import { generateImageServicePath } from '@/lib/imageService'

const SMALL_WIDTH = 112

/** The address of a card's picture; a name that is an address already stays as it is. */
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
