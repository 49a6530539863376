import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react'
import { View } from 'react-native'
import { ConnectedErrorScreen } from '@/components/kit/ErrorScreen'
import { useTimeLimit } from '@/components/kit/useTimeLimit'
import { useRetryMoments } from '@/data/connection/useRetryMoments'
import { originOf } from '@/lib/originOf'
import { SCREENS, type WebviewScreenParams } from '@/navigation'
import { WebView, type WebViewHandle, type WebViewMessage } from '@/platform/webView'
import { Screens4, useAnalyticsScreenView } from '@/services/analytics'
import { Locators } from '@/theme/Locators'
import { getPageAddress } from './getPageAddress'
import { getWebviewHandler } from './handlers/getWebviewHandler'
import { PageSpinner } from './PageSpinner'
import { useRedirectCheck } from './useRedirectCheck'

const TELL_PAGE = 'window.isNativeApp = true; true;'
/** In milliseconds. A page that comes later still shows. */
const LONGEST_WAIT = 30_000

type WebviewScreenProps = {
  route: { params: WebviewScreenParams }
  /** Beneath another screen, the page's films rest. */
  isInFront?: boolean
  /** Tells whether another screen has taken the place of a page that failed. */
  openInstead?: () => Promise<boolean>
}

/** The in-app browser: shows one address and can pass on what the page tells. */
export function WebviewScreen({ route: { params }, isInFront, openInstead }: WebviewScreenProps) {
  const { uri, station, handlerType, allowedOrigins, onDismiss } = params
  const address = getPageAddress(uri)
  const page = useRef<WebViewHandle>(null)
  const [state, setState] = useState<'loading' | 'late' | 'failed' | 'shown'>('loading')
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
      station: station ?? null,
      screen_name: Screens4.webview,
      screen_class: uri,
    },
    { isOnce: true },
  )

  const dismiss = useEffectEvent(() => onDismiss?.())
  useEffect(() => () => dismiss(), [])

  useTimeLimit(state === 'loading', LONGEST_WAIT, () => setState('late'))

  const hasFailed = state === 'late' || state === 'failed'
  const tryAgain = async () => {
    setState('loading')
    if (!(await openInstead?.())) page.current?.reload()
  }
  // One that is only late may still come.
  useRetryMoments(state === 'failed', tryAgain)

  // Other pages can follow in the same view: they must not speak for the one that was opened.
  const receive = (message: WebViewMessage) => {
    if ([originOf(uri), ...(allowedOrigins ?? [])].includes(message.origin)) handler.handleMessage(message)
  }

  return (
    <View className="flex-1">
      <WebView
        ref={page}
        testID={Locators.StoryDetailWebview}
        source={{ uri: address }}
        scriptBeforeContent={script}
        mayBeHeard={isInFront}
        shouldLoad={checkRedirect}
        onMessage={receive}
        // Loading also ends when it has failed.
        onLoadEnd={() => setState((last) => (last === 'failed' ? last : 'shown'))}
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
