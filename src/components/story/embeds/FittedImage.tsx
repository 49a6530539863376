import { useState } from 'react'
import { BrakmontImage } from '@/components/kit/BrakmontImage'

type FittedImageProps = {
  uri: string
  width: number
  /** Shows an image that is narrower than `width` at its own size. */
  isNeverEnlarged?: boolean
  accessibilityLabel?: string
  testID?: string
  onError?: () => void
}

/**
 * Image with its own aspect ratio. While the image is loading, it takes the space of a 16:9 image. If it fails to load,
 * the station's icon is shown in that space. If its size is unknown, it is shown as a square.
 */
export function FittedImage({ width, isNeverEnlarged, ...picture }: FittedImageProps) {
  const [naturalSize, setNaturalSize] = useState({ width, aspectRatio: 16 / 9 })
  return (
    <BrakmontImage
      {...picture}
      style={{
        width: isNeverEnlarged ? Math.min(width, naturalSize.width) : width,
        maxWidth: '100%',
        aspectRatio: naturalSize.aspectRatio,
      }}
      onLoad={({ source }) =>
        setNaturalSize(
          source.width > 0
            ? { width: source.width, aspectRatio: source.width / source.height }
            : { width, aspectRatio: 1 },
        )
      }
    />
  )
}
