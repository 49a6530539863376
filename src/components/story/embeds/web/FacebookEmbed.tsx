import { useMemo } from 'react'
import { EmbedWebView } from './EmbedWebView'
import { getTemplate } from './facebookPage'
import { firstFrameSource } from './firstFrameSource'
import { getQueryParam } from './getQueryParam'

type FacebookEmbedProps = {
  /** The frame that the service offers for other sites; only the post's address is taken from it. */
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
