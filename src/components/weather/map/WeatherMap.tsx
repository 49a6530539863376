import { useMemo, useRef, useState } from 'react'
import {
  ActivityIndicator,
  StyleSheet,
  View,
  type LayoutChangeEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native'
import { ConnectedErrorScreen } from '@/components/kit/ErrorScreen'
import { NonInteractiveWrapper } from '@/components/kit/NonInteractiveWrapper'
import { PressableOverlay } from '@/components/kit/PressableOverlay'
import { useEmbedLoading } from '@/components/kit/useEmbedLoading'
import { WebView, type WebViewHandle } from '@/platform/webView'
import { Locators } from '@/theme/Locators'
import { html, type Layout } from './html'
import {
  FRAME_LOADED,
  iframeStateSignaler,
  iframeStyleJs,
  MAP_FAILED,
  MAP_LOADED,
  mapSignaler,
} from './pageScripts'

export type WeatherMapProps = {
  latitude: number
  longitude: number
  /** Station's account at the radar service. */
  memberId?: string
  mapId?: string
  zoomLevel?: string
  /** Hides the map's controls. They are also hidden when there is an `onPress`. */
  hideUI?: boolean
  /** Turns the whole map into a button. */
  onPress?: () => void
  interactive?: boolean
  /** Called when the map has loaded. */
  onLoad?: () => void
  containerStyle?: StyleProp<ViewStyle>
  testID?: string
}

const BASE_URL = 'https://www.example.com'

/** Live radar map of the weather service, in a web view. */
export function WeatherMap({
  latitude,
  longitude,
  memberId,
  mapId,
  zoomLevel = '7',
  hideUI = false,
  onPress,
  interactive = true,
  onLoad,
  containerStyle,
  testID = 'weather-map',
}: WeatherMapProps) {
  const webView = useRef<WebViewHandle>(null)
  const [layout, setLayout] = useState<Layout>()
  const { attempt, status, retry, handleLoad, handleFailure, handleRestart } = useEmbedLoading()
  const hidesControls = hideUI || !!onPress
  const page = html(memberId, mapId, latitude, longitude, layout, zoomLevel)
  const source = useMemo(() => ({ html: page, baseUrl: BASE_URL }), [page])
  const Wrapper = interactive ? PressableOverlay : NonInteractiveWrapper

  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width, height } = nativeEvent.layout
    setLayout({ width, height })
  }

  return (
    <View
      testID={Locators.InteractiveRadarFullScreen}
      className="h-full w-full flex-1"
      style={StyleSheet.flatten(containerStyle)}
      onLayout={measure}
    >
      <Wrapper enabled={!!onPress} onPress={onPress} accessibilityLabel={Locators.InteractiveRadarTitle}>
        {/* The page needs the size of the map. */}
        {layout && (
          <WebView
            key={attempt}
            ref={webView}
            testID={`${testID}-webview`}
            source={source}
            style={{
              // By default, a web view is white until its page has loaded, which is too bright in dark mode.
              backgroundColor: 'transparent',
              // On some Android devices, the app crashes when a fully opaque web view uses a hardware layer.
              opacity: 0.99,
            }}
            androidLayerType="hardware"
            scrollEnabled={false}
            onRestart={handleRestart}
            scriptAfterContent={hidesControls ? iframeStateSignaler : mapSignaler}
            onMessage={({ data }) => {
              if (data === FRAME_LOADED || data === MAP_LOADED) {
                handleLoad()
                onLoad?.()
              }
              if (data === MAP_FAILED) handleFailure()
              if (data === FRAME_LOADED) webView.current?.runScript(iframeStyleJs)
            }}
          />
        )}
      </Wrapper>
      {status === 'loading' && !hidesControls && (
        <View pointerEvents="none" className="absolute inset-0 items-center justify-center">
          <ActivityIndicator size="large" color="gray" />
        </View>
      )}
      {/* Keep the page below the error, because a slow map can still load. */}
      {status === 'missing' && !hidesControls && (
        <View className="absolute inset-0">
          <ConnectedErrorScreen retryFunction={retry} />
        </View>
      )}
    </View>
  )
}
