import { Image, type ImageProps } from 'expo-image'
import { useState } from 'react'
import type { ColorValue, ImageStyle, StyleProp } from 'react-native'
import { networkPicture } from '@/platform/networkPicture'
import { useRetryMoments } from '@/data/connection/useRetryMoments'

type CacheableImageProps = Pick<ImageProps, 'contentPosition'> & {
  uri: string
  style?: StyleProp<ImageStyle>
  /** Fills the box while the picture is not there. */
  backgroundColor?: ColorValue
  testID?: string
}

/** A picture that the device keeps: the image view's own disk cache holds it, decoded only once. */
export function CacheableImage({
  uri,
  style,
  backgroundColor,
  contentPosition,
  testID,
}: CacheableImageProps) {
  const [failedUri, setFailedUri] = useState<string>()
  const hasFailed = failedUri === uri
  useRetryMoments(hasFailed, () => setFailedUri(undefined))

  return (
    <Image
      // A new view loads the picture afresh, and does not go on showing another one.
      key={hasFailed ? 'failed' : uri}
      source={hasFailed ? null : networkPicture(uri)}
      onError={() => setFailedUri(uri)}
      style={[style, { backgroundColor }]}
      contentPosition={contentPosition}
      cachePolicy="memory-disk"
      accessibilityLabel=""
      testID={testID}
    />
  )
}
