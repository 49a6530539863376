/*
 * Shows an image of a story at the full given width, with its caption below.
 */
import { View } from 'react-native'
import { EmbedCaption } from './EmbedCaption'
import { FittedImage } from './FittedImage'

type ImageEmbedProps = { src: string; width: number; captionText: string; captionColor: string }

/**
 * Without a source nothing is rendered, not even the caption, so no empty frame remains.
 */
export const ImageEmbed = ({ src, width, captionText, captionColor }: ImageEmbedProps) =>
  src !== '' && (
    <View style={{ width }} testID="ImageEmbed">
      <FittedImage uri={src} width={width} testID="ImageEmbedImage" />
      <EmbedCaption text={captionText} color={captionColor} testID="ImageEmbed/caption" />
    </View>
  )
