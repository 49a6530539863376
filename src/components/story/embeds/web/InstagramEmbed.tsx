/*
 * Puts Instagram's embed code into a web page together with a script that posts the body's height
 * to the app. `EmbedWebView` applies that height.
 */
import { useMemo } from 'react'
import { selectBaseSiteUrl } from '@/config'
import { EmbedWebView } from './EmbedWebView'
import { onPageChange, buildHtmlPage, postToApp } from './buildHtmlPage'

/**
 * `!important` is needed to win over widths that are set inline on the post's element.
 */
const STYLE = `html, body { margin: 0; padding: 0; width: 100vw; box-sizing: border-box; overflow: hidden }
.instagram-media { width: calc(100vw - 2px) !important; min-width: calc(100vw - 2px) !important; max-width: calc(100vw - 2px) !important }`

const buildPage = (embedHtml: string) =>
  buildHtmlPage({
    style: STYLE,
    body: onPageChange(postToApp('document.body.clientHeight')) + embedHtml,
  })

/** Shows a post with Instagram's own embed code. */
export function InstagramEmbed({ embedHtml, width }: { embedHtml: string; width: number }) {
  // Hooks must run in every render, so this comes before the early return.
  const page = useMemo(() => buildPage(embedHtml), [embedHtml])
  if (!embedHtml) return null
  return (
    <EmbedWebView
      testID="InstagramEmbedWebView"
      source={{ html: page, baseUrl: selectBaseSiteUrl() }}
      width={width}
    />
  )
}
