import { useState } from 'react'
import { BrakmontImage } from '@/components/kit/BrakmontImage'

type FittedPictureProps = { uri: string; width: number; testID?: string; onError?: () => void }

/** A picture in its own proportions. Until they are known it keeps the space of most pictures, 16:9. */
export function FittedPicture({ width, ...picture }: FittedPictureProps) {
  const [ratio, setRatio] = useState(9 / 16)
  return (
    <BrakmontImage
      {...picture}
      style={{ width, height: width * ratio }}
      onLoad={({ source }) => source.width > 0 && setRatio(source.height / source.width)}
    />
  )
}
