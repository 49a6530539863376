import { Image } from 'expo-image'
import type { ColorValue, ImageStyle, StyleProp } from 'react-native'
import { networkPicture } from '@/platform/networkPicture'

type CacheableImageProps = {
  uri: string
  style?: StyleProp<ImageStyle>
  /** Fills the box until the picture is there. */
  backgroundColor?: ColorValue
  testID?: string
}

/** A picture that the device keeps: the image view's own disk cache holds it, decoded only once. */
export const CacheableImage = ({ uri, style, backgroundColor, testID }: CacheableImageProps) => (
  <Image
    source={networkPicture(uri)}
    style={[style, { backgroundColor }]}
    cachePolicy="memory-disk"
    testID={testID}
  />
)
