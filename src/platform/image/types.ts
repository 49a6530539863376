import type { ImageProps } from 'expo-image'

export type PlatformImageProps = Pick<
  ImageProps,
  'style' | 'testID' | 'accessible' | 'accessibilityLabel' | 'onError'
> & {
  /** Absolute URL of an image, or an image that is bundled with the app. */
  source?: { uri: string; headers?: Record<string, string> } | number
  /** Default: "cover". */
  contentFit?: 'cover' | 'contain'
  /** Receives the original size of the image. */
  onLoad?: (event: { source: { width: number; height: number } }) => void
}

/** Whether an image is cached, so that it can be shown without the network. */
export type IsImageCached = (url: string) => Promise<boolean>
