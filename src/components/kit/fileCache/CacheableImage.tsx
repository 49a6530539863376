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

/** Uses the cache of `expo-image` instead of `CacheManager`, so that each image is decoded only once. */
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
      // A new URL remounts the view, so that the previous image disappears at once. A failure also remounts the view,
      // so that a retry loads the image again.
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
