/*
 * Turns a teaser ad from a feed into an ad card, in the size FLEX unless the caller overrides it.
 * The index goes into both ids to tell the ads of a list apart: index 3 gives the card the test id
 * "teaser-ad-card-3" and the banner a label that ends in "_pos_3".
 */
import { AdSize } from '@/data/ads'
import type { TeaserAd } from '@/data/feeds'
import { Locators } from '@/theme/Locators'
import { ConnectedViewportAwareBanner } from './ConnectedViewportAwareBanner'
import type { DFPDisplayAdProps } from './DFPDisplayAd'

type DfpAdProps = {
  itemData: TeaserAd
  index: number
  adUnit: string
  advertisementStrings: DFPDisplayAdProps['strings']
  adSizeOverride?: AdSize
}

/** Ad between the stories of a list. */
export const DfpAd = ({ itemData, index, adUnit, advertisementStrings, adSizeOverride }: DfpAdProps) => (
  <ConnectedViewportAwareBanner
    accessibilityLabel={`${itemData.sectionTitle ?? ''}_${Locators.BannerAd}_pos_${index}`}
    testID={`teaser-ad-card-${index}`}
    adUnit={adUnit}
    targetingInfo={itemData.targetingInfo}
    strings={advertisementStrings}
    adSize={adSizeOverride ?? AdSize.FLEX}
    textBottomMargin={false}
  />
)
