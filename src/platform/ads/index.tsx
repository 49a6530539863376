import { useRef, type ComponentRef } from 'react'
import {
  codegenNativeCommands,
  requireNativeComponent,
  UIManager,
  type HostComponent,
  type NativeSyntheticEvent,
} from 'react-native'
import type { AdMeasures, BannerAdViewProps, BannerRequest } from './types'

export type * from './types'

const NAME = 'QuorvexBannerAdView'

type Listener<Data> = (event: NativeSyntheticEvent<Data>) => void

type NativeBannerProps = BannerRequest &
  Pick<BannerAdViewProps, 'style' | 'testID' | 'accessibilityLabel'> & {
    onBannerAdViewCreated: () => void
    onSizeChange: Listener<AdMeasures>
    onAdLoaded: Listener<unknown>
    onAdFailedToLoad: Listener<{ error?: { message?: string } }>
    onAdOpened: Listener<unknown>
    onAdClosed: Listener<unknown>
  }

type NativeBanner = HostComponent<NativeBannerProps>

/** False in a build without the ad service's native module. The app then shows no banners. */
export const hasBannerAds = UIManager.hasViewManagerConfig(NAME)
const NativeBanner = hasBannerAds ? requireNativeComponent<NativeBannerProps>(NAME) : undefined
const commands = codegenNativeCommands<{ loadBanner: (view: ComponentRef<NativeBanner>) => void }>({
  supportedCommands: ['loadBanner'],
})

export function BannerAdView({
  onSizeChange,
  onAdLoaded,
  onAdFailedToLoad,
  onAdOpened,
  onAdClosed,
  ...request
}: BannerAdViewProps) {
  const view = useRef<ComponentRef<NativeBanner>>(null)
  if (!NativeBanner) return null
  return (
    <NativeBanner
      {...request}
      ref={view}
      onBannerAdViewCreated={() => view.current && commands.loadBanner(view.current)}
      onSizeChange={({ nativeEvent }) => onSizeChange?.(nativeEvent)}
      onAdLoaded={({ nativeEvent }) => onAdLoaded?.(nativeEvent)}
      onAdFailedToLoad={({ nativeEvent }) =>
        onAdFailedToLoad?.(new Error(nativeEvent.error?.message ?? 'The ad cannot be loaded'))
      }
      onAdOpened={({ nativeEvent }) => onAdOpened?.(nativeEvent)}
      onAdClosed={({ nativeEvent }) => onAdClosed?.(nativeEvent)}
    />
  )
}
