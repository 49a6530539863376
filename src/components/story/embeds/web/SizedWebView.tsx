import { useRef, useState } from 'react'
import { View } from 'react-native'
import { useWebMediaTurn } from '@/components/video'
import { useAutoRetry } from '@/data/connection/useAutoRetry'
import { isDocument } from '@/lib/links'
import { useScreenChange } from '@/navigation'
import { WebView, type WebViewHandle, type WebViewProps } from '@/platform/webView'
import { openEmbedLink } from './openEmbedLink'
import { useLinksOutside } from './useLinksOutside'

/** Some Android devices render a fully opaque web view incorrectly, or crash when its screen closes. */
export const OPACITY_WEBVIEW_FIX = 0.99

type SizedWebViewProps = Omit<
  WebViewProps,
  'ref' | 'shouldLoad' | 'openOutside' | 'onOpenWindow' | 'onError'
> & {
  width: number
  height: number
  /** Minimum height of the web view itself. The part of the web view that exceeds `height` is cut off. */
  minWebViewHeight?: number
  backgroundColor?: string
  /**
   * Opens links in this view, unless they lead to a document or ask for a new window. By default, all links open outside
   * the app.
   */
  canNavigate?: boolean
}

/** Web view for a story. Needs a fixed `height`, because a web view in a scroll view has no height of its own. */
export function SizedWebView({
  width,
  height,
  minWebViewHeight,
  backgroundColor = 'white',
  canNavigate = false,
  ...page
}: SizedWebViewProps) {
  const openLink = useLinksOutside()
  const turn = useWebMediaTurn()
  const view = useRef<WebViewHandle>(null)
  const [hasFailed, setHasFailed] = useState(false)
  useAutoRetry(hasFailed, () => {
    setHasFailed(false)
    view.current?.reload()
  })
  // When another screen opens, exit the full screen of a video. The video would cover the new screen.
  useScreenChange(page.allowsFullscreenVideo === true, () =>
    view.current?.runScript('document.fullscreenElement && document.exitFullscreen()'),
  )
  return (
    <View style={{ width, height, overflow: 'hidden' }}>
      <WebView
        {...page}
        {...turn}
        ref={view}
        style={{ minHeight: minWebViewHeight, backgroundColor, opacity: OPACITY_WEBVIEW_FIX }}
        shouldLoad={(url) => (canNavigate && !isDocument(url)) || openLink(url)}
        onOpenWindow={openLink}
        openOutside={openEmbedLink}
        onError={() => setHasFailed(true)}
      />
    </View>
  )
}
