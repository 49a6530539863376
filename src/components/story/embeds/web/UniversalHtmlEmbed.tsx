import { hosts } from '@stations/hosts'
import { useMemo, useState } from 'react'
import { useWindowDimensions } from 'react-native'
import { selectBaseSiteUrl } from '@/config'
import {
  EXTRACT_TAGBOARD_UUID,
  FRAME_MARK,
  GET_DYNAMIC_WINDOW_HEIGHT,
  KEEP_FORMS_IN_PAGE,
  REPORT_FRAME_FOCUS,
} from './pageScripts'
import { buildHtmlPage } from './buildHtmlPage'
import { readHeight } from './readHeight'
import { SizedWebView } from './SizedWebView'

const PANEL_HEIGHT = 300

/**
 * Runs once in each page of the embed. The first page contains this script, because Android can delay injected scripts
 * until a page has loaded. For the pages that follow, the script is injected.
 */
const FOLLOW_PAGE = `if (!window.isFollowed) {
  window.isFollowed = true;
  ${GET_DYNAMIC_WINDOW_HEIGHT};
  ${REPORT_FRAME_FOCUS};
  ${KEEP_FORMS_IN_PAGE};
}`

export const generateHtml = (html: string, script: string) =>
  buildHtmlPage({ head: `<script>${script}</script>`, body: html })

/** Returns the URL of the Tagboard panel that the web page has reported. Undefined unless it is an https URL. */
export function parsePanelUrl(message: string): string | undefined {
  try {
    const url = new URL(message.replace('?embedded=true', ''), hosts.tagboardPanels)
    return url.protocol === 'https:' ? url.href : undefined
  } catch {
    return undefined
  }
}

type UniversalHtmlEmbedProps = { embedHtml: string; width: number }

/** Shows any HTML, with the height that the page reports. Links and forms open inside, like the pages of a quiz. */
export function UniversalHtmlEmbed({ embedHtml, width }: UniversalHtmlEmbedProps) {
  const isTagboard = embedHtml.includes('window.tagboardDomain')
  const [panel, setPanel] = useState<string>()
  const [height, setHeight] = useState(0)
  const [isInFrame, setInFrame] = useState(false)
  const screen = useWindowDimensions()
  const page = useMemo(
    () => generateHtml(embedHtml, isTagboard ? EXTRACT_TAGBOARD_UUID : FOLLOW_PAGE),
    [embedHtml, isTagboard],
  )

  // First load the embed's page invisibly, to find out the URL of its Tagboard panel. After that, only the panel is
  // loaded.
  if (isTagboard && !panel)
    return (
      <SizedWebView
        key="search"
        source={{ html: page, baseUrl: hosts.tagboard }}
        width={width}
        height={0}
        canNavigate
        onMessage={({ data }) => setPanel(parsePanelUrl(data))}
      />
    )
  return (
    <SizedWebView
      testID="UniversalHtmlEmbedWebView"
      source={panel ? { uri: panel } : { html: page, baseUrl: selectBaseSiteUrl() }}
      scriptBeforeContent={FOLLOW_PAGE}
      width={width}
      // Without any height, the page would have no layout and would never report its height.
      height={height || (panel ? PANEL_HEIGHT : 1)}
      minWebViewHeight={PANEL_HEIGHT}
      canNavigate
      backgroundColor={height > 0 ? 'white' : 'transparent'}
      // Lets the reader scroll inside an iframe. If the embed fills most of the screen, only the story scrolls, because
      // the reader could otherwise not get past the embed.
      nestedScrollEnabled={isInFrame && height < screen.height * 0.75}
      onMessage={({ data }) => {
        if (data.startsWith(FRAME_MARK)) setInFrame(data === `${FRAME_MARK}true`)
        // Pages can also send messages of their own.
        else if (/^\d/.test(data)) setHeight(readHeight(data))
      }}
    />
  )
}
