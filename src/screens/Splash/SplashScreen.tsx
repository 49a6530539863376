import { useEffect, useEffectEvent, useMemo, type ComponentType } from 'react'
import { Animated, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ConnectedSplashScreenAdUnit } from '@/components/ads'
import { incrementAppLaunchCountInLocalStorage } from '@/data/app'
import { stored } from '@/data/stored'
import { SCREENS } from '@/navigation'
import { hasBannerAds } from '@/platform/ads'
import { Screens4, useAnalyticsScreenView } from '@/services/analytics'
import { generateSplashScreenStyles, type SplashTheme } from './SplashScreen.styles'
import type { SplashLogoProps } from './SvgActive'
import { useFadeIn } from './useFadeIn'

const AD_TIMEOUT_MS = 5000

type SplashScreenProps = {
  station: string
  zipCode: string
  /** Empty until the weather at the station has loaded. */
  stationCity: string
  isFetchingWeather: boolean
  adUnit: string
  hasPromoImage: boolean
  theme: SplashTheme
  splashLogo: ComponentType<SplashLogoProps>
  fetchWeather: (zipCode: string) => Promise<void>
  setPpid: (ppid: string) => void
  /** Called when the splash screen no longer has to wait for its ad. */
  openGate: () => void
}

export function SplashScreen(props: SplashScreenProps) {
  const { station, stationCity, hasPromoImage, theme, openGate } = props
  const { splashLogo: SplashLogo } = props
  const { bottom } = useSafeAreaInsets()
  const styles = useMemo(() => generateSplashScreenStyles(theme, bottom), [theme, bottom])
  const opacity = useFadeIn()

  const start = useEffectEvent(() => {
    // If the weather or the reader's id for ads (PPID) cannot be loaded, the app starts without them.
    if (!props.isFetchingWeather) props.fetchWeather(props.zipCode).catch(() => {})
    stored.PPID.get().then(
      (record) => record?.ppid && props.setPpid(record.ppid),
      () => {},
    )
  })
  useEffect(() => start(), [])

  useEffect(() => {
    if (hasPromoImage || !hasBannerAds) openGate()
    const timer = setTimeout(openGate, AD_TIMEOUT_MS)
    return () => clearTimeout(timer)
  }, [hasPromoImage, openGate])

  // Wait until the city has loaded, because the name of the view contains the city.
  const hasCity = stationCity !== ''
  useAnalyticsScreenView(
    hasCity
      ? {
          screen_type: SCREENS.SPLASH,
          station,
          screen_name: `${stationCity} ${Screens4.splashLong}`,
          screen_class: '/splash',
        }
      : undefined,
  )
  useEffect(() => {
    if (hasCity) incrementAppLaunchCountInLocalStorage().catch(() => {})
  }, [hasCity])

  return (
    <View style={styles.screen}>
      <Animated.View style={[styles.content, { opacity }]}>
        <SplashLogo width="75%" height="75%" color={theme.logoColor} testID="screen-splash-station-graphic" />
        {!hasPromoImage && (
          <ConnectedSplashScreenAdUnit adUnit={props.adUnit} onAdLoaded={openGate} onError={openGate} />
        )}
      </Animated.View>
    </View>
  )
}
