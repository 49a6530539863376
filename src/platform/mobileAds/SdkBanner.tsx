/*
 * Connects the app to the Google Mobile Ads SDK: one function initializes it, and the component
 * requests a fluid banner, passing all props except the ad unit as request options.
 */
import mobileAds, { GAMBannerAd, GAMBannerAdSize } from 'react-native-google-mobile-ads'
import type { FluidBannerRequest } from './types'

export const startSdk = () => mobileAds().initialize()

export const FluidBanner = ({ adUnit, ...requestOptions }: FluidBannerRequest) => (
  <GAMBannerAd
    unitId={adUnit}
    sizes={[GAMBannerAdSize.FLUID]}
    requestOptions={requestOptions}
    onAdFailedToLoad={({ message }) => console.log(`No ad for ${adUnit}: ${message}`)}
  />
)
