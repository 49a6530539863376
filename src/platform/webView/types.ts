import type { Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

/** A web page, or HTML that the app created. `baseUrl` sets the origin of the HTML, and the base of its links. */
type WebViewSource = { uri: string } | { html: string; baseUrl?: string }

export type WebViewMessage = {
  data: string
  /** Origin of the page that sent the message, as `https://host`. */
  origin: string
}

export type WebViewHandle = {
  runScript(script: string): void
  stopLoading(): void
  /** Reloads the last page, even if it failed to load. It stays visible meanwhile, and keeps its scroll position. */
  reload(): void
}

/**
 * Props of a web view, which only loads http and https URLs. A page can send strings to the app with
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
  /** Called before each page loads, including the initial URL. Not called for `html`. */
  shouldLoad?: (url: string) => boolean
  /**
   * Receives URLs that the web view can't load, such as `tel:` and `mailto:`. For an `intent:` link, receives the URL
   * inside the link, which can be a web page. By default, the system opens these URLs.
   */
  openOutside?: (url: string) => void
  /** Receives the URLs of links that ask for a new window. By default, they open in this view. */
  onOpenWindow?: (url: string) => void
  onMessage?: (message: WebViewMessage) => void
  /** Called with the URL of each shown page, also when the page changes its own URL. */
  onNavigation?: (url: string) => void
  /** Called when a page has loaded or failed to load. */
  onLoadEnd?: () => void
  /** Called when a page doesn't load: without a connection, when the server fails, or when the page is empty. */
  onError?: (description: string) => void
  /** Called when the system has ended the page's process. The page reloads by itself. */
  onRestart?: () => void
  scrollEnabled?: boolean
  /** Inside another scroll view, lets the page handle drags that start on it. */
  nestedScrollEnabled?: boolean
  allowsFullscreenVideo?: boolean
  /** Renders the page on the GPU. Use this for pages with a lot of motion. */
  androidLayerType?: 'hardware'
  /** Lets the page's media play without a tap. */
  allowsAutoplay?: boolean
  /**
   * Id of the player that was started last in the app. If `mayBeHeard` is false, each new id stops the page's media,
   * even a video that the reader has tapped but that has not started yet.
   */
  turn?: string
  /** False stops the page's video and audio. Changing the prop to true does not resume them. */
  mayBeHeard?: boolean
  /** Called when the reader starts media while `mayBeHeard` is false. Without this callback, the media are stopped. */
  onHeard?: () => void
  userAgent?: string
}
