import type { ReactNode } from 'react'
import { View } from 'react-native'
import { storyImageUrl } from '@/data/story'
import { extractFilenameAndRenderingType } from '@/lib/imageService'
import type { EmbedSettings } from './EmbedSettings'
import { ImageEmbed } from './ImageEmbed'
import { PdfEmbed } from './PdfEmbed'
import { WeatherMapEmbed } from './WeatherMapEmbed'
import { FacebookEmbed } from './web/FacebookEmbed'
import { InstagramEmbed } from './web/InstagramEmbed'
import { TwitterEmbed } from './web/TwitterEmbed'
import { UniversalHtmlEmbed } from './web/UniversalHtmlEmbed'
import { YouTubeEmbed } from './web/YouTubeEmbed'

type Attributes = Record<string, string | undefined>

/** A text that was not encoded well stands as it is. */
function decode(text = ''): string {
  try {
    return decodeURIComponent(text)
  } catch {
    return text
  }
}

function pictureOf(attributes: Attributes, { media2Url, width }: EmbedSettings) {
  const file = extractFilenameAndRenderingType(attributes['data-thumburl'] ?? '')
  return storyImageUrl(media2Url, { large16x9Filename: file.filename, ...file }, width)
}

function contentOf(attributes: Attributes, settings: EmbedSettings): ReactNode {
  const { theme, style } = settings
  const file = attributes['data-embed-file'] ?? ''
  const width = settings.width - 2 * Number(style.paddingHorizontal ?? 0)
  const captionColor = theme.caption.color

  switch (attributes['data-embed-type']) {
    case 'image':
      return (
        <ImageEmbed
          src={pictureOf(attributes, settings)}
          width={width}
          captionText={decode(attributes['data-caption'])}
          captionColor={captionColor}
        />
      )
    case 'code':
      return <UniversalHtmlEmbed embedHtml={decode(file)} width={width} />
    case 'twitter':
      return <TwitterEmbed tweetId={file} width={width} backgroundColor={theme.backgroundColor} />
    case 'weather':
      return <WeatherMapEmbed dataEmbedFile={decode(file)} width={width} />
    case 'pdf':
      return <PdfEmbed dataEmbedFile={decode(file)} captionColor={captionColor} />
    case 'facebook':
      return <FacebookEmbed iframeHtml={decode(file)} width={width} />
    case 'youtube':
      return <YouTubeEmbed videoUrl={file} width={width} />
    case 'instagram':
      return <InstagramEmbed embedHtml={decode(file)} width={width} />
    default:
      return null
  }
}

/** What a story carries beside its text. An embed of an unknown kind leaves a small gap, and no more. */
export const renderEmbed = (attributes: Attributes, settings: EmbedSettings): ReactNode => (
  <View
    style={{
      alignItems: 'center',
      overflow: 'hidden',
      paddingBottom: 16,
      backgroundColor: settings.theme.backgroundColor,
    }}
  >
    {contentOf(attributes, settings)}
  </View>
)
