import type { Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

/** A page of the web, or a page text that the app made; its links and its origin come from `baseUrl`. */
type WebViewSource = { uri: string } | { html: string; baseUrl?: string }

export type WebViewMessage = {
  data: string
  /** The origin of the page that posted it, as `https://host`. */
  origin: string
}

export type WebViewHandle = {
  /** Runs a script in the page that is shown. */
  runScript(script: string): void
  stopLoading(): void
  /** Loads the last page again, also one that did not come. */
  reload(): void
}

/**
 * Shows web pages, of http and https only. A page posts texts to the app with
 * `window.ReactNativeWebView.postMessage(text)`.
 */
export type WebViewProps = {
  ref?: Ref<WebViewHandle>
  source: WebViewSource
  style?: StyleProp<ViewStyle>
  testID?: string
  /** Runs in each page before its content loads. */
  scriptBeforeContent?: string
  /** Runs in each page after it has loaded. */
  scriptAfterContent?: string
  /** Asked before each page is loaded, first of all about the opening address; not about `html`. */
  shouldLoad?: (url: string) => boolean
  /** Gets the addresses that are no web pages (`tel:`, `mailto:`); unless given, the system opens them. */
  openOutside?: (url: string) => void
  onMessage?: (message: WebViewMessage) => void
  /** A page has loaded, or failed to. */
  onLoadEnd?: () => void
  /** A page did not come: without a connection, when its server fails, or when it is empty. */
  onError?: (description: string) => void
  /** The system has ended the page; it loads anew by itself. */
  onRestart?: () => void
  scrollEnabled?: boolean
  /** Inside a view that scrolls too, the page takes the drags that begin on it. */
  nestedScrollEnabled?: boolean
  allowsFullscreenVideo?: boolean
  /** Has the phone's graphics processor draw the page, for one that moves much. */
  androidLayerType?: 'hardware'
  /** Lets the page's media start without a touch. */
  mediaStartsItself?: boolean
  /** Names who was the last to be started: a film of the page that was pressed before, and is still to come, then rests. */
  turn?: string
  /** False ends the sound of the page's films and recordings; none goes on by itself afterwards. */
  mayBeHeard?: boolean
  /** The reader has started a film or a recording of the page that may not be heard: it rests unless this is given. */
  onHeard?: () => void
  userAgent?: string
}
