import { useRef } from 'react'
import { View } from 'react-native'
import { usePageTurn } from '@/components/video'
import { useScreenChange } from '@/navigation'
import { WebView, type WebViewHandle, type WebViewProps } from '@/platform/webView'
import { openEmbedLink } from './openEmbedLink'
import { useLinksOutside } from './useLinksOutside'

/** Some phones draw a web view that is fully opaque wrongly, or crash on leaving its screen. */
export const OPACITY_WEBVIEW_FIX = 0.99

type SizedWebViewProps = Omit<WebViewProps, 'ref' | 'shouldLoad'> & {
  width: number
  height: number
  /** The page's own window is at least so high; what it has no room for is cut off. */
  windowHeight?: number
  backgroundColor?: string
}

/**
 * A web view fills the space that it is given, and within a story somebody has to give it one. Another page would not
 * fit there: links open outside.
 */
export function SizedWebView({
  width,
  height,
  windowHeight,
  backgroundColor = 'white',
  ...page
}: SizedWebViewProps) {
  const openLink = useLinksOutside()
  const turn = usePageTurn()
  const view = useRef<WebViewHandle>(null)
  // A film that fills the screen lies over the app.
  useScreenChange(page.allowsFullscreenVideo === true, () =>
    view.current?.runScript('document.fullscreenElement && document.exitFullscreen()'),
  )
  return (
    <View style={{ width, height, overflow: 'hidden' }}>
      <WebView
        {...page}
        {...turn}
        ref={view}
        style={{ minHeight: windowHeight, backgroundColor, opacity: OPACITY_WEBVIEW_FIX }}
        // A page that has an address is asked for too, and may lead on to another.
        shouldLoad={'html' in page.source ? openLink : undefined}
        openOutside={openEmbedLink}
      />
    </View>
  )
}
