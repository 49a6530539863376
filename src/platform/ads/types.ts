import type { ViewProps } from 'react-native'

/** What a banner tells the service that chooses its ad. */
export type BannerRequest = {
  zoneId?: string
  testMode: boolean
  /** The station's id. */
  callLetters: string
  city: string
  /** The topics of the page in the ad industry's taxonomy, and which edition of it. */
  iabValues: string
  segtax?: number
  adUnitID?: string
  targeting?: object
  contentURL?: string
  publisherProvidedID?: string
  isStoryAd?: boolean
}

export type AdMeasures = { width: number; height: number }

/** Loads one ad as soon as it is there. */
export type BannerAdViewProps = BannerRequest &
  Pick<ViewProps, 'style' | 'testID' | 'accessibilityLabel'> & {
    onSizeChange?: (measures: AdMeasures) => void
    onAdLoaded?: (data?: unknown) => void
    onAdFailedToLoad?: (error: Error) => void
    onAdOpened?: (data?: unknown) => void
    onAdClosed?: (data?: unknown) => void
  }
