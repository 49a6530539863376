import { useContentWidth, useNormalizedUrl, type CustomBlockRenderer } from '@native-html/render'
import { FittedImage } from '../embeds'

/** An `img` element in the story's HTML. The image is never larger than its own size or its `width` attribute. */
export const InlineImage: CustomBlockRenderer = ({ tnode }) => {
  const { src = '', alt, width } = tnode.attributes
  const uri = useNormalizedUrl(src.trim())
  const room = useContentWidth()
  if (!src.trim()) return null
  return (
    <FittedImage
      uri={uri}
      width={Math.min(room, Number(width) || room)}
      isNeverEnlarged
      accessibilityLabel={alt}
    />
  )
}
