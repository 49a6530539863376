import { useContentWidth, useNormalizedUrl, type CustomBlockRenderer } from '@native-html/render'
import { FittedPicture } from '../embeds'

/** A picture that stands in the text itself, no larger than it is or says. */
export const PlainPicture: CustomBlockRenderer = ({ tnode }) => {
  const { src = '', alt, width } = tnode.attributes
  const uri = useNormalizedUrl(src.trim())
  const room = useContentWidth()
  if (!src.trim()) return null
  return (
    <FittedPicture
      uri={uri}
      width={Math.min(room, Number(width) || room)}
      isNeverEnlarged
      accessibilityLabel={alt}
    />
  )
}
