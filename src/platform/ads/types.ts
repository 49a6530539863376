import type { ViewProps } from 'react-native'

/** Data that the ad service uses to choose an ad. */
export type BannerRequest = {
  zoneId?: string
  testMode: boolean
  /** The station's id. */
  callLetters: string
  city: string
  /** Comma-separated topics of the page in the ad industry's taxonomy. `segtax` is the version of the taxonomy. */
  iabValues: string
  segtax?: number
  adUnitID?: string
  targeting?: object
  contentURL?: string
  publisherProvidedID?: string
  isStoryAd?: boolean
}

export type AdMeasures = { width: number; height: number }

/** Props of a banner, which loads a single ad as soon as it is mounted. */
export type BannerAdViewProps = BannerRequest &
  Pick<ViewProps, 'style' | 'testID' | 'accessibilityLabel'> & {
    onSizeChange?: (measures: AdMeasures) => void
    onAdLoaded?: (data?: unknown) => void
    onAdFailedToLoad?: (error: Error) => void
    onAdOpened?: (data?: unknown) => void
    onAdClosed?: (data?: unknown) => void
  }
