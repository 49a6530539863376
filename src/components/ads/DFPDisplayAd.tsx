/*
 * Works out the targeting for an ad, puts a banner with a fixed starting size into a card, and
 * tells the card when the ad has loaded. While `AdsOnHold` is true, a new ad gets an empty view of
 * the same size instead of the banner. Once the hold ends, the banner mounts and stays, even if
 * another hold begins. Where the platform has no banner ads, nothing is rendered.
 */
import { useContext, useMemo, useState } from 'react'
import { View } from 'react-native'
import { AdCard } from '@/components/cards/AdCard'
import type { AdCardTheme } from '@/components/cards/AdCard.styles'
import { selectBaseSiteUrl } from '@/config'
import { AdSize, useImageAdsTargetingInfo, type TargetingInfo } from '@/data/ads'
import { hasBannerAds } from '@/platform/ads'
import { AdsOnHold } from './AdsOnHold'
import { Banner } from './Banner'
import type { IabTags } from './iabTags'

/**
 * Space taken before an ad reports its own size. The full `Record` type makes the compiler ask for
 * a box when an `AdSize` is added.
 */
const BOXES: Record<AdSize, { width: number; height: number }> = {
  [AdSize.BANNER]: { width: 320, height: 50 },
  [AdSize.LARGE_BANNER]: { width: 320, height: 100 },
  [AdSize.MEDIUM_RECTANGLE]: { width: 300, height: 250 },
  [AdSize.FLEX]: { width: 320, height: 250 },
  [AdSize.LARGE_FLEX]: { width: 300, height: 600 },
}

export type DFPDisplayAdProps = {
  adSize?: AdSize
  /** Path of the ad unit, such as "/1234/KPAL/News_App/Home". */
  adUnit: string
  targetingInfo?: TargetingInfo
  strings: { advertisement: string }
  theme?: AdCardTheme
  showBorderBottom?: boolean
  textBottomMargin?: boolean
  isSplash?: boolean
  isStoryAd?: boolean
  iabTags?: IabTags
  /** Accessibility label and test id of the banner. */
  accessibilityLabel?: string
  /** Test id of the card around the banner. */
  testID?: string
  onAdLoaded?: (data?: unknown) => void
  onError?: (error: Error) => void
  onPress?: () => void
}

/**
 * Display ad in a card. If no ad loads, the card's label stays visible to explain the empty space, except on the splash
 * screen.
 */
export function DFPDisplayAd({
  adSize = AdSize.MEDIUM_RECTANGLE,
  adUnit,
  targetingInfo,
  isStoryAd,
  iabTags,
  accessibilityLabel,
  onAdLoaded,
  onError,
  ...cardProps
}: DFPDisplayAdProps) {
  const [adLoaded, setAdLoaded] = useState(false)
  const isOnHold = useContext(AdsOnHold)
  const [isDue, setIsDue] = useState(!isOnHold)
  // Setting state during rendering makes React render again at once, before it shows the outdated
  // result. The `!isDue` check prevents an endless loop.
  if (!isOnHold && !isDue) setIsDue(true)
  const { getDisplayAdTargetingInfo } = useImageAdsTargetingInfo()
  // A caller that builds a new `targetingInfo` object in each render defeats this memo.
  const targeting = useMemo(
    () => getDisplayAdTargetingInfo(targetingInfo, adSize),
    [getDisplayAdTargetingInfo, targetingInfo, adSize],
  )

  // This return has to stay below the hooks, because React needs them to run in the same order in
  // each render.
  if (!hasBannerAds) return null
  return (
    <AdCard {...cardProps} adLoaded={adLoaded}>
      {isDue ? (
        <Banner
          adSize={adSize}
          adUnitID={adUnit}
          targeting={targeting}
          style={BOXES[adSize]}
          contentURL={selectBaseSiteUrl()}
          publisherProvidedID={targeting.publisherProvidedID}
          isStoryAd={isStoryAd}
          iabTags={iabTags}
          accessibilityLabel={accessibilityLabel}
          testID={accessibilityLabel}
          onAdFailedToLoad={onError}
          onAdLoaded={(data) => {
            // Only a load changes the card. A failure goes to `onError` alone and leaves
            // `adLoaded` as it is.
            setAdLoaded(true)
            onAdLoaded?.(data)
          }}
        />
      ) : (
        <View style={BOXES[adSize]} />
      )}
    </AdCard>
  )
}
