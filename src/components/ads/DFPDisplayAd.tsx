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

const BOXES: Record<AdSize, { width: number; height: number }> = {
  [AdSize.BANNER]: { width: 320, height: 50 },
  [AdSize.LARGE_BANNER]: { width: 320, height: 100 },
  [AdSize.MEDIUM_RECTANGLE]: { width: 300, height: 250 },
  [AdSize.FLEX]: { width: 320, height: 250 },
  [AdSize.LARGE_FLEX]: { width: 300, height: 600 },
}

export type DFPDisplayAdProps = {
  adSize?: AdSize
  /** The ad-unit path of the page. */
  adUnit: string
  targetingInfo?: TargetingInfo
  strings: { advertisement: string }
  theme?: AdCardTheme
  showBorderBottom?: boolean
  textBottomMargin?: boolean
  isSplash?: boolean
  isStoryAd?: boolean
  iabTags?: IabTags
  /** The banner's label, by which tests find it too; `testID` is the card's. */
  accessibilityLabel?: string
  testID?: string
  onAdLoaded?: (data?: unknown) => void
  onError?: (error: Error) => void
  onPress?: () => void
}

/** A display ad in its card. When no ad comes, the label tells what the empty space was for. */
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
  if (!isOnHold && !isDue) setIsDue(true)
  const { getDisplayAdTargetingInfo } = useImageAdsTargetingInfo()
  const targeting = useMemo(
    () => getDisplayAdTargetingInfo(targetingInfo, adSize),
    [getDisplayAdTargetingInfo, targetingInfo, adSize],
  )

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
