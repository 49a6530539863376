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
      // The key changes with the URL and after a failure. The new view loads the image again, and doesn't keep showing
      // the previous image.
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
