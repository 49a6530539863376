import { hosts } from '@stations/hosts'
import { useMemo, useState } from 'react'
import { selectBaseSiteUrl } from '@/config'
import { EXTRACT_TAGBOARD_UUID, GET_WINDOW_HEIGHT } from './pageScripts'
import { pageText } from './pageText'
import { readHeight } from './readHeight'
import { SizedWebView } from './SizedWebView'

const PANEL_HEIGHT = 300

export const generateHtml = (html: string, script: string) =>
  pageText({ head: `<script>${script}</script>`, body: html })

/** The panel that a page names, if it is one that may be shown. */
export function readPanelAddress(message: string): string | undefined {
  try {
    const address = new URL(message.replace('?embedded=true', ''), hosts.tagboardPanels)
    return address.protocol === 'https:' ? address.href : undefined
  } catch {
    return undefined
  }
}

type UniversalHtmlEmbedProps = { embedHtml: string; width: number }

/** Shows any HTML. Its height is what the page first tells in a width; what comes later can be scrolled to. */
export function UniversalHtmlEmbed({ embedHtml, width }: UniversalHtmlEmbedProps) {
  const isTagboard = embedHtml.includes('window.tagboardDomain')
  const [panel, setPanel] = useState<string>()
  const [told, setTold] = useState<{ width: number; first: number; latest: number }>()
  // In another width it is measured anew, and so takes no space until then: a page is never lower than its view.
  const heights = told?.width === width ? told : undefined
  const page = useMemo(
    () => generateHtml(embedHtml, isTagboard ? EXTRACT_TAGBOARD_UUID : GET_WINDOW_HEIGHT),
    [embedHtml, isTagboard],
  )

  // A panel is drawn two frames deep in its page: that page only has to tell where the panel is.
  if (isTagboard && !panel)
    return (
      <SizedWebView
        key="search"
        source={{ html: page, baseUrl: hosts.tagboard }}
        width={width}
        height={0}
        onMessage={({ data }) => setPanel(readPanelAddress(data))}
      />
    )
  return (
    <SizedWebView
      testID="UniversalHtmlEmbedWebView"
      source={panel ? { uri: panel } : { html: page, baseUrl: selectBaseSiteUrl() }}
      scriptBeforeContent={panel && GET_WINDOW_HEIGHT}
      width={width}
      height={heights?.first ?? (panel ? PANEL_HEIGHT : 0)}
      nestedScrollEnabled={heights && heights.latest > heights.first}
      onMessage={({ data }) => {
        const latest = readHeight(data)
        // A page that is not laid out yet has none.
        if (latest > 0) setTold({ width, first: heights?.first ?? latest, latest })
      }}
    />
  )
}
