import { useEffect, useEffectEvent, useMemo, useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { originOf } from '@/lib/originOf'
import { SCREENS, type WebviewScreenParams } from '@/navigation'
import { WebView, type WebViewMessage } from '@/platform/webView'
import { Screens4, useAnalyticsScreenView } from '@/services/analytics'
import { Locators } from '@/theme/Locators'
import { getPageAddress } from './getPageAddress'
import { getWebviewHandler } from './handlers/getWebviewHandler'
import { useRedirectCheck } from './useRedirectCheck'

const TELL_PAGE = 'window.isNativeApp = true; true;'

/** The in-app browser: shows one address and can pass on what the page tells. */
export function WebviewScreen({ route: { params } }: { route: { params: WebviewScreenParams } }) {
  const { uri, station, handlerType, allowedOrigins, onDismiss } = params
  const address = getPageAddress(uri)
  const [isLoading, setIsLoading] = useState(true)
  const checkRedirect = useRedirectCheck(params)
  const handler = useMemo(() => getWebviewHandler(handlerType), [handlerType])
  const script = useMemo(
    () => `${TELL_PAGE}\n${handler.injectScript(allowedOrigins)}`,
    [handler, allowedOrigins],
  )

  useAnalyticsScreenView(
    {
      screen_type: SCREENS.WEB_VIEW,
      screen: address,
      station,
      screen_name: Screens4.webview,
      screen_class: uri,
    },
    { isOnce: true },
  )

  const dismiss = useEffectEvent(() => onDismiss?.())
  useEffect(() => () => dismiss(), [])

  // Other pages can follow in the same view: they must not speak for the one that was opened.
  const receive = (message: WebViewMessage) => {
    if ([originOf(uri), ...(allowedOrigins ?? [])].includes(message.origin)) handler.handleMessage(message)
  }

  return (
    <View style={styles.screen}>
      <WebView
        testID={Locators.StoryDetailWebview}
        source={{ uri: address }}
        scriptBeforeContent={script}
        shouldLoad={checkRedirect}
        onMessage={receive}
        onLoadEnd={() => setIsLoading(false)}
      />
      {isLoading && (
        <View style={styles.loading}>
          <ActivityIndicator size="large" color="#000" />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  loading: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#FFF',
  },
})
