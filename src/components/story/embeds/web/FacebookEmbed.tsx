import { useMemo } from 'react'
import { EmbedWebView } from './EmbedWebView'
import { getTemplate } from './facebookPage'
import { firstFrameSource } from './firstFrameSource'
import { getQueryParam } from './getQueryParam'

type FacebookEmbedProps = {
  /** Facebook's embed code for a post. Only the URL of the post is taken from it. */
  iframeHtml: string
  width: number
}

export function FacebookEmbed({ iframeHtml, width }: FacebookEmbedProps) {
  const page = useMemo(() => {
    const frame = firstFrameSource(iframeHtml)
    return frame && getTemplate(getQueryParam(frame, 'href'))
  }, [iframeHtml])

  if (!page) return null
  return (
    <EmbedWebView
      testID="FacebookEmbedWebView"
      source={{ html: page, baseUrl: 'https://www.facebook.com' }}
      width={width}
      allowsFullscreenVideo
    />
  )
}
