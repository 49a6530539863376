import { Image, type ImageProps } from 'expo-image'
import { useState } from 'react'
import type { ColorValue, ImageStyle, StyleProp } from 'react-native'
import { createImageSource } from '@/platform/networkImage'
import { useAutoRetry } from '@/data/connection/useAutoRetry'

type CacheableImageProps = Pick<ImageProps, 'contentPosition'> & {
  uri: string
  style?: StyleProp<ImageStyle>
  /** Colour of the box while there is no image. */
  backgroundColor?: ColorValue
  testID?: string
}

/** Image that is cached on the device. The image view has its own cache on disk, and decodes the image only once. */
export function CacheableImage({
  uri,
  style,
  backgroundColor,
  contentPosition,
  testID,
}: CacheableImageProps) {
  const [failedUri, setFailedUri] = useState<string>()
  const hasFailed = failedUri === uri
  useAutoRetry(hasFailed, () => setFailedUri(undefined))

  return (
    <Image
      // A new key remounts the view. It then loads the image again, and doesn't keep showing another one.
      key={hasFailed ? 'failed' : uri}
      source={hasFailed ? null : createImageSource(uri)}
      onError={() => setFailedUri(uri)}
      style={[style, { backgroundColor }]}
      contentPosition={contentPosition}
      cachePolicy="memory-disk"
      accessibilityLabel=""
      testID={testID}
    />
  )
}
