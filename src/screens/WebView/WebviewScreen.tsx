import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react'
import { View } from 'react-native'
import { ConnectedErrorScreen } from '@/components/kit/ErrorScreen'
import { useTimeLimit } from '@/components/kit/useTimeLimit'
import { useAutoRetry } from '@/data/connection/useAutoRetry'
import { originOf } from '@/lib/originOf'
import { SCREENS, type WebviewScreenParams } from '@/navigation'
import { WebView, type WebViewHandle, type WebViewMessage } from '@/platform/webView'
import { Screens4, useAnalyticsScreenView } from '@/services/analytics'
import { Locators } from '@/theme/Locators'
import { getPageUrl } from './getPageUrl'
import { getWebviewHandler } from './handlers/getWebviewHandler'
import { PageSpinner } from './PageSpinner'
import { useFreshWeatherPage } from './useFreshWeatherPage'
import { useRedirectCheck } from './useRedirectCheck'

const NATIVE_APP_SCRIPT = 'window.isNativeApp = true; true;'
/** Milliseconds after which an error screen covers the page. If the page loads later, it is still shown. */
const LOAD_TIMEOUT_MS = 30_000

type WebviewScreenProps = {
  route: { params: WebviewScreenParams }
  /** Whether the reader sees this screen. If not, the page's videos stop. */
  isInFront?: boolean
  /**
   * Looks for a screen of the app that can replace the failed page, and opens it. Resolves to false if there is none.
   */
  openInstead?: () => Promise<boolean>
}

/** In-app browser that shows one URL and can handle messages from the page. */
export function WebviewScreen({ route: { params }, isInFront, openInstead }: WebviewScreenProps) {
  const { uri, station, handlerType, allowedOrigins, onDismiss } = params
  const url = getPageUrl(uri)
  const page = useRef<WebViewHandle>(null)
  const [state, setState] = useState<'loading' | 'late' | 'failed' | 'shown'>('loading')
  const { handleNavigation, handleLoad } = useFreshWeatherPage(page)
  const checkRedirect = useRedirectCheck(params)
  const handler = useMemo(() => getWebviewHandler(handlerType), [handlerType])
  const script = useMemo(
    () => `${NATIVE_APP_SCRIPT}\n${handler.injectScript(allowedOrigins)}`,
    [handler, allowedOrigins],
  )

  useAnalyticsScreenView(
    {
      screen_type: SCREENS.WEB_VIEW,
      screen: url,
      station: station ?? null,
      screen_name: Screens4.webview,
      screen_class: uri,
    },
    { isOnce: true },
  )

  const dismiss = useEffectEvent(() => onDismiss?.())
  useEffect(() => () => dismiss(), [])

  useTimeLimit(state === 'loading', LOAD_TIMEOUT_MS, () => setState('late'))

  const hasFailed = state === 'late' || state === 'failed'
  const tryAgain = async () => {
    setState('loading')
    if (!(await openInstead?.())) page.current?.reload()
  }
  // Don't retry a page that is only slow, because it may still load.
  useAutoRetry(state === 'failed', tryAgain)

  // The reader can follow links to other sites. Only handle messages from the site of `uri` and `allowedOrigins`.
  const handleMessage = (message: WebViewMessage) => {
    if ([originOf(uri), ...(allowedOrigins ?? [])].includes(message.origin)) handler.handleMessage(message)
  }

  return (
    <View className="flex-1">
      <WebView
        ref={page}
        testID={Locators.StoryDetailWebview}
        source={{ uri: url }}
        scriptBeforeContent={script}
        mayBeHeard={isInFront}
        shouldLoad={checkRedirect}
        onMessage={handleMessage}
        onNavigation={handleNavigation}
        onLoadEnd={() => {
          handleLoad()
          // `onLoadEnd` is also called after a failure. The error screen must then stay.
          setState((last) => (last === 'failed' ? last : 'shown'))
        }}
        onError={() => setState('failed')}
        onRestart={() => setState('loading')}
      />
      {state === 'loading' && <PageSpinner />}
      {hasFailed && (
        <View className="absolute inset-0">
          <ConnectedErrorScreen testID="error-screen" retryFunction={tryAgain} />
        </View>
      )}
    </View>
  )
}
