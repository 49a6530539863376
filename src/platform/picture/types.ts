import type { ImageProps } from 'expo-image'

/** Draws one picture in a box; it fills the box unless `contentFit` says otherwise. */
export type PictureProps = Pick<
  ImageProps,
  'style' | 'testID' | 'accessible' | 'accessibilityLabel' | 'onError'
> & {
  /** A full address, or a picture that ships with the app. */
  source?: { uri: string; headers?: Record<string, string> } | number
  contentFit?: 'cover' | 'contain'
  /** Gets the picture's own size. */
  onLoad?: (event: { source: { width: number; height: number } }) => void
}

/** Whether a picture can be shown without the network. */
export type IsPictureKept = (address: string) => Promise<boolean>
