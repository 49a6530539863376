import { useEffectEvent, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react'
import { WebView as PageView } from 'react-native-webview'
import { originOf } from '@/lib/originOf'
import { outsideAddress } from '../localServices/localAddress'
import { networkAddress, networkPage, secureAddress } from '../networkAddress'
import { isServerFailure } from './isServerFailure'
import { isWebAddress, mayLoad } from './mayLoad'
import { pageSound } from './pageSound'
import type { WebViewProps } from './types'
import { tellFullscreen, useFullscreen } from './useFullscreen'
import { usePageSound } from './usePageSound'

export type * from './types'

/** A page that ends its process each time is not made anew for ever. */
const MOST_RESTARTS = 5

/** What is to run before a page's content may miss the page, and so it is sent again once that has loaded. */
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
  onMessage,
  onLoadEnd,
  onError,
  onRestart,
  mediaStartsItself = false,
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
  const opening = 'uri' in source ? secureAddress(source.uri) : ''
  useImperativeHandle(ref, () => ({
    runScript,
    stopLoading: () => page.current?.stopLoading(),
    reload: () => page.current?.reload(),
  }))

  // The phone asks about redirects and links, but not about the address that it is given.
  const ask = useEffectEvent((url: string) => mayLoad(url, { shouldLoad, openOutside }))
  useLayoutEffect(() => {
    if (isWebAddress(opening) && !ask(opening)) page.current?.stopLoading()
  }, [opening])

  const shown =
    'html' in source
      ? { ...source, html: networkPage(source.html) }
      : isWebAddress(opening)
        ? { uri: networkAddress(opening) }
        : { html: '' }

  const goTo = (url: string) => runScript(`location.assign(${JSON.stringify(url)})`)

  // Over plain http no page comes. It is asked for with https, but once only: its site may lead back.
  const secured = useRef<string>(undefined)
  const mayStart = (url: string) => {
    if (!mayLoad(outsideAddress(url), { shouldLoad, openOutside })) return false
    const address = secureAddress(url)
    if (address === url || address === secured.current) return true
    secured.current = address
    goTo(address)
    return false
  }

  const firstScript = runOnce(`${tellFullscreen};\n${pageSound};\n${scriptBeforeContent}`)
  return (
    <PageView
      key={Math.min(restarts, MOST_RESTARTS)}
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
      // A link that asks for a window of its own opens in this one.
      onOpenWindow={({ nativeEvent: { targetUrl } }) => {
        if (isWebAddress(targetUrl)) goTo(targetUrl)
        else mayLoad(targetUrl, { openOutside })
      }}
      onMessage={({ nativeEvent: { data, url } }) => {
        if (!fullscreen.takeMessage(data) && !takeSound(data))
          onMessage?.({ data, origin: originOf(outsideAddress(url)) ?? '' })
      }}
      onLoadEnd={onLoadEnd}
      onError={({ nativeEvent }) => onError?.(nativeEvent.description)}
      // The phone has a page of its own for what does not come.
      renderError={() => <></>}
      onHttpError={({ nativeEvent: { statusCode } }) => {
        if (isServerFailure(statusCode)) onError?.(`The server answered ${statusCode}`)
      }}
      // The system ends the process of all pages when it needs the memory, above all in the background.
      onRenderProcessGone={() => {
        setRestarts((count) => count + 1)
        fullscreen.noteEnd()
        onRestart?.()
      }}
      mediaPlaybackRequiresUserAction={!mediaStartsItself}
      allowsInlineMediaPlayback
      webviewDebuggingEnabled={__DEV__}
      // The local services speak plain http, also to pages of secure sites.
      mixedContentMode={process.env.EXPO_PUBLIC_LOCAL_SERVICES ? 'always' : 'never'}
      {...settings}
    />
  )
}
