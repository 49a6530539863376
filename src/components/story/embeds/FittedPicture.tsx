import { useState } from 'react'
import { BrakmontImage } from '@/components/kit/BrakmontImage'

type FittedPictureProps = {
  uri: string
  width: number
  /** A smaller picture stays as small as it is. */
  isNeverEnlarged?: boolean
  accessibilityLabel?: string
  testID?: string
  onError?: () => void
}

/**
 * A picture in its own proportions. Until they are known it keeps the space of most pictures, 16:9; one that has none
 * is square, as is the station's icon in place of one that fails.
 */
export function FittedPicture({ width, isNeverEnlarged, ...picture }: FittedPictureProps) {
  const [own, setOwn] = useState({ width, aspectRatio: 16 / 9 })
  return (
    <BrakmontImage
      {...picture}
      style={{
        width: isNeverEnlarged ? Math.min(width, own.width) : width,
        maxWidth: '100%',
        aspectRatio: own.aspectRatio,
      }}
      onLoad={({ source }) =>
        setOwn(
          source.width > 0
            ? { width: source.width, aspectRatio: source.width / source.height }
            : { width, aspectRatio: 1 },
        )
      }
    />
  )
}
