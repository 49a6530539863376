import type { ComponentProps } from 'react'
import { View } from 'react-native'
import { EmbedCaption } from './EmbedCaption'
import { EmbedVideo } from './EmbedVideo'

type VideoEmbedProps = Omit<ComponentProps<typeof EmbedVideo>, 'title' | 'placement'> & {
  captionText: string
  captionColor: string
}

export const VideoEmbed = ({ captionText, captionColor, ...video }: VideoEmbedProps) => (
  <View style={{ width: video.width }} testID="VideoEmbed">
    <EmbedVideo {...video} title={captionText} placement="VODEmbed" />
    <EmbedCaption text={captionText} color={captionColor} />
  </View>
)
