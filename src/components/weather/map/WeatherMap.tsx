import { useMemo, useRef, useState } from 'react'
import { StyleSheet, View, type LayoutChangeEvent, type StyleProp, type ViewStyle } from 'react-native'
import { ConnectedErrorScreen } from '@/components/kit/ErrorScreen'
import { NonInteractiveWrapper } from '@/components/kit/NonInteractiveWrapper'
import { PressableOverlay } from '@/components/kit/PressableOverlay'
import { WebView, type WebViewHandle } from '@/platform/webView'
import { Locators } from '@/theme/Locators'
import { html, type Layout } from './html'
import {
  FRAME_IS_THERE,
  iframeStateSignaler,
  iframeStyleJs,
  MAP_IS_MISSING,
  missingMapSignaler,
} from './pageScripts'

export type WeatherMapProps = {
  latitude: number
  longitude: number
  /** The station's account at the radar service. */
  memberId?: string
  mapId?: string
  zoomLevel?: string
  /** Leaves out the map's own controls; so does an `onPress`. */
  hideUI?: boolean
  /** Makes the whole map one button. */
  onPress?: () => void
  interactive?: boolean
  containerStyle?: StyleProp<ViewStyle>
  testID?: string
}

const BASE_URL = 'https://www.example.com'

/** The weather service's live radar map. */
export function WeatherMap({
  latitude,
  longitude,
  memberId,
  mapId,
  zoomLevel = '7',
  hideUI = false,
  onPress,
  interactive = true,
  containerStyle,
  testID = 'weather-map',
}: WeatherMapProps) {
  const webView = useRef<WebViewHandle>(null)
  const [layout, setLayout] = useState<Layout>()
  const [isMissing, setIsMissing] = useState(false)
  const page = html(memberId, mapId, latitude, longitude, layout, zoomLevel)
  const source = useMemo(() => ({ html: page, baseUrl: BASE_URL }), [page])
  const Wrapper = interactive ? PressableOverlay : NonInteractiveWrapper

  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width, height } = nativeEvent.layout
    setLayout({ width, height })
  }

  if (isMissing) return <ConnectedErrorScreen retryFunction={() => setIsMissing(false)} />
  return (
    <View
      testID={Locators.InteractiveRadarFullScreen}
      className="h-full w-full flex-1"
      style={StyleSheet.flatten(containerStyle)}
      onLayout={measure}
    >
      <Wrapper enabled={!!onPress} onPress={onPress} accessibilityLabel={Locators.InteractiveRadarTitle}>
        <WebView
          ref={webView}
          testID={`${testID}-webview`}
          source={source}
          // Some phones end the app when they draw a page on the hardware layer that is fully opaque.
          style={{ opacity: 0.99 }}
          androidLayerType="hardware"
          scrollEnabled={false}
          scriptAfterContent={hideUI || onPress ? iframeStateSignaler : missingMapSignaler}
          onMessage={({ data }) => {
            if (data === MAP_IS_MISSING) setIsMissing(true)
            if (data === FRAME_IS_THERE) webView.current?.runScript(iframeStyleJs)
          }}
        />
      </Wrapper>
    </View>
  )
}
