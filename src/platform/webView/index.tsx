import { useEffectEvent, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react'
import { WebView as PageView } from 'react-native-webview'
import { originOf } from '@/lib/originOf'
import { toOutsideUrl } from '../localServices/localUrl'
import { toNetworkUrl, withNetworkUrls, toHttps } from '../networkUrl'
import { isServerFailure } from './isServerFailure'
import { isWebUrl, mayLoad } from './mayLoad'
import { pageSound } from './pageSound'
import type { WebViewProps } from './types'
import { fullscreenScript, useFullscreen } from './useFullscreen'
import { usePageSound } from './usePageSound'

export type * from './types'

/** Limits the reloads of a page that crashes every time. */
const MAX_RESTARTS = 5

/**
 * Android may skip a script that should run before the content. So the script is injected again after the page has
 * loaded, but runs only once.
 */
const runOnce = (script: string) => `if (!window.hasAppScript) {
window.hasAppScript = true
${script}
}`

export function WebView({
  ref,
  source,
  style,
  testID,
  scriptBeforeContent = '',
  scriptAfterContent = '',
  shouldLoad,
  openOutside,
  onOpenWindow,
  onMessage,
  onNavigation,
  onLoadEnd,
  onError,
  onRestart,
  allowsAutoplay = false,
  turn,
  mayBeHeard,
  onHeard,
  ...settings
}: WebViewProps) {
  const page = useRef<PageView>(null)
  const [restarts, setRestarts] = useState(0)
  const runScript = (script: string) => page.current?.injectJavaScript(script)
  const fullscreen = useFullscreen(page)
  const takeSound = usePageSound({ turn, mayBeHeard, onHeard, runScript })
  const opening = 'uri' in source ? toHttps(source.uri) : ''
  useImperativeHandle(ref, () => ({
    runScript,
    stopLoading: () => page.current?.stopLoading(),
    reload: () => page.current?.reload(),
  }))

  // Android calls `onShouldStartLoadWithRequest` for redirects and links, but not for the initial URL. Check it here.
  const canLoad = useEffectEvent((url: string) => mayLoad(url, { shouldLoad, openOutside }))
  useLayoutEffect(() => {
    if (isWebUrl(opening) && !canLoad(opening)) page.current?.stopLoading()
  }, [opening])

  const shown =
    'html' in source
      ? { ...source, html: withNetworkUrls(source.html) }
      : isWebUrl(opening)
        ? { uri: toNetworkUrl(opening) }
        : { html: '' }

  const goTo = (url: string) => runScript(`location.assign(${JSON.stringify(url)})`)

  // Android blocks http pages, so load them with https. Do this only once, because a site that redirects back to http
  // would cause an endless loop.
  const secured = useRef<string>(undefined)
  const mayStart = (url: string) => {
    if (!mayLoad(toOutsideUrl(url), { shouldLoad, openOutside })) return false
    const secureUrl = toHttps(url)
    if (secureUrl === url || secureUrl === secured.current) return true
    secured.current = secureUrl
    goTo(secureUrl)
    return false
  }

  const firstScript = runOnce(`${fullscreenScript};\n${pageSound};\n${scriptBeforeContent}`)
  return (
    <PageView
      key={Math.min(restarts, MAX_RESTARTS)}
      ref={page}
      source={shown}
      style={style}
      testID={testID}
      originWhitelist={['*']}
      injectedJavaScriptBeforeContentLoaded={firstScript}
      injectedJavaScript={`${firstScript}\n${scriptAfterContent}`}
      onShouldStartLoadWithRequest={({ url }) => mayStart(url)}
      onLoadStart={() => {
        secured.current = undefined
      }}
      onOpenWindow={({ nativeEvent: { targetUrl } }) => {
        if (!isWebUrl(targetUrl)) mayLoad(targetUrl, { openOutside })
        else if (onOpenWindow) onOpenWindow(toOutsideUrl(targetUrl))
        else goTo(targetUrl)
      }}
      onMessage={({ nativeEvent: { data, url } }) => {
        if (!fullscreen.handleMessage(data) && !takeSound(data))
          onMessage?.({ data, origin: originOf(toOutsideUrl(url)) ?? '' })
      }}
      onNavigationStateChange={({ url }) => onNavigation?.(toOutsideUrl(url))}
      onLoadEnd={onLoadEnd}
      onError={({ nativeEvent }) => onError?.(nativeEvent.description)}
      // By default, a white view would cover the old page while it reloads.
      renderLoading={() => <></>}
      // Render nothing, because Android already shows its own error page.
      renderError={() => <></>}
      onHttpError={({ nativeEvent: { statusCode } }) => {
        if (isServerFailure(statusCode)) onError?.(`The server answered ${statusCode}`)
      }}
      // Android ends the process of all web views when it needs memory, especially in the background. Counting the
      // restarts changes the view's `key`, which remounts the view.
      onRenderProcessGone={() => {
        setRestarts((count) => count + 1)
        fullscreen.handlePageEnd()
        onRestart?.()
      }}
      mediaPlaybackRequiresUserAction={!allowsAutoplay}
      allowsInlineMediaPlayback
      webviewDebuggingEnabled={__DEV__}
      // The local services use http, even for pages of https sites.
      mixedContentMode={process.env.EXPO_PUBLIC_LOCAL_SERVICES ? 'always' : 'never'}
      {...settings}
    />
  )
}
