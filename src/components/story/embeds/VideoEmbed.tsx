/*
 * Shows a story's video with its caption below, and gives the player the same caption as its
 * title. An empty `videoUri` renders nothing, not even the caption.
 */
import type { ComponentProps } from 'react'
import { View } from 'react-native'
import { AdsVideo } from '@/data/ads'
import { EmbedCaption } from './EmbedCaption'
import { EmbedVideo } from './EmbedVideo'

/**
 * `title` and `placement` are set below, so callers can't pass them.
 */
type VideoEmbedProps = Omit<ComponentProps<typeof EmbedVideo>, 'title' | 'placement'> & {
  captionText: string
  captionColor: string
}

export const VideoEmbed = ({ captionText, captionColor, ...video }: VideoEmbedProps) =>
  video.videoUri !== '' && (
    <View style={{ width: video.width }} testID="VideoEmbed">
      <EmbedVideo {...video} title={captionText} placement={AdsVideo.VOD_EMBED} />
      <EmbedCaption text={captionText} color={captionColor} />
    </View>
  )
