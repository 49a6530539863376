import { View } from 'react-native'
import { WebView, type WebViewProps } from '@/platform/webView'
import { openEmbedLink } from './openEmbedLink'

/** Some phones draw a web view that is fully opaque wrongly, or crash on leaving its screen. */
export const OPACITY_WEBVIEW_FIX = 0.99

type SizedWebViewProps = WebViewProps & { width: number; height: number; backgroundColor?: string }

/** A web view fills the space that it is given, and within a story somebody has to give it one. */
export const SizedWebView = ({ width, height, backgroundColor = 'white', ...page }: SizedWebViewProps) => (
  <View style={{ width, height }}>
    <WebView
      {...page}
      style={{ backgroundColor, opacity: OPACITY_WEBVIEW_FIX }}
      openOutside={openEmbedLink}
    />
  </View>
)
