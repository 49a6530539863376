/*
 * Turns the attributes of a story's embed into the component for its type. `contentOf` picks the
 * component and prepares its props, and `renderEmbed` adds the key, the background and the space
 * below. Both are plain functions without hooks, so state such as a failed load lives in the
 * components they return.
 */
import { Fragment, type ReactNode } from 'react'
import { View } from 'react-native'
import { stripCaptionTags } from '@/lib/richText'
import { decodeText, isValidUrl } from '@/lib/urls'
import { getResizedImageUrl, type EmbedAttributes } from './attributes'
import { parseTimestamp } from './broadcast'
import type { EmbedSettings } from './EmbedSettings'
import { ImageEmbed } from './ImageEmbed'
import { LiveStreamEmbed } from './LiveStreamEmbed'
import { PdfEmbed } from './PdfEmbed'
import { VideoEmbed } from './VideoEmbed'
import { WeatherMapEmbed } from './WeatherMapEmbed'
import { FacebookEmbed } from './web/FacebookEmbed'
import { InstagramEmbed } from './web/InstagramEmbed'
import { TwitterEmbed } from './web/TwitterEmbed'
import { UniversalHtmlEmbed } from './web/UniversalHtmlEmbed'
import { YouTubeEmbed } from './web/YouTubeEmbed'

/**
 * `data-embed-file` holds HTML for some types and an id or URL for others. The cases with HTML
 * decode it first, while `twitter` and `youtube` pass the value on unchanged.
 */
function contentOf(attributes: EmbedAttributes, settings: EmbedSettings): ReactNode {
  const { apiImageHost, media2Url, generateVideoAdTagUrl, theme, width } = settings
  const captionColor = theme.caption.color
  const file = attributes['data-embed-file'] ?? ''
  const videoUri = attributes['data-url'] ?? ''
  const thumbUrl = attributes['data-thumburl']
  // The order matters: in percent-encoded text, the tags would not yet be recognizable as tags.
  const captionText = stripCaptionTags(decodeText(attributes['data-caption']))

  switch (attributes['data-embed-type']) {
    case 'image':
      return (
        <ImageEmbed
          src={getResizedImageUrl(thumbUrl, media2Url, width)}
          width={width}
          captionText={captionText}
          captionColor={captionColor}
        />
      )
    // A thumbnail that is already a valid URL is used as it is. Otherwise the URL is built from
    // the file name for this width, and is empty if there is no file name.
    case 'video':
      return (
        <VideoEmbed
          videoUri={videoUri}
          thumbUrl={isValidUrl(thumbUrl) ? thumbUrl! : getResizedImageUrl(thumbUrl, media2Url, width)}
          width={width}
          captionText={captionText}
          captionColor={captionColor}
          generateVideoAdTagUrl={generateVideoAdTagUrl}
        />
      )
    // The times go in as milliseconds: `1767225600` becomes 1767225600000. A missing time becomes
    // NaN, which `getBroadcastState` can handle. The caption comes from `data-title`, not from
    // `data-caption`, and is not decoded.
    case 'livestream':
      return (
        <LiveStreamEmbed
          videoUri={videoUri}
          renditions={attributes['data-renditions']}
          apiImageHost={apiImageHost}
          startTime={parseTimestamp(attributes['data-starttime'])}
          endTime={parseTimestamp(attributes['data-endtime'])}
          width={width}
          captionText={attributes['data-title'] ?? ''}
          captionColor={captionColor}
          generateVideoAdTagUrl={generateVideoAdTagUrl}
        />
      )
    case 'weather':
      return <WeatherMapEmbed dataEmbedFile={decodeText(file)} width={width} />
    case 'pdf':
      return <PdfEmbed dataEmbedFile={decodeText(file)} width={width} captionColor={captionColor} />
    case 'code':
      return <UniversalHtmlEmbed embedHtml={decodeText(file)} width={width} />
    case 'twitter':
      return <TwitterEmbed tweetId={file} width={width} backgroundColor={theme.backgroundColor} />
    case 'facebook':
      return <FacebookEmbed iframeHtml={decodeText(file)} width={width} />
    case 'instagram':
      return <InstagramEmbed embedHtml={decodeText(file)} width={width} />
    case 'youtube':
      return <YouTubeEmbed videoUrl={file} width={width} />
    // Also reached when the element has no type.
    default:
      return null
  }
}

/** Renders an embed of a story. An embed with an unknown type only leaves a small gap. */
export function renderEmbed(attributes: EmbedAttributes, settings: EmbedSettings): ReactNode {
  const { backgroundColor } = settings.theme
  // When the story changes, another embed can take the place of this one. The key then remounts the content, so that it
  // doesn't keep the state of the old embed.
  const content = <Fragment key={attributes['data-embed-file']}>{contentOf(attributes, settings)}</Fragment>
  // Instagram posts already include space at their end.
  if (attributes['data-embed-type'] === 'instagram') return content
  // The padding belongs to this wrapper, so it remains when the component inside renders null, for
  // example after a weather map has failed to load.
  return (
    <View style={{ alignItems: 'center', overflow: 'hidden', paddingBottom: 16, backgroundColor }}>
      {content}
    </View>
  )
}
