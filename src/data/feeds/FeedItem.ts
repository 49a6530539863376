import type { TargetingInfo } from '../ads/targetingInfo'
import { CardSize, TeaserType, type FeedSectionSlugs, type Teaser } from './Teaser'

/** Ad slot in a list of stories. */
export type TeaserAd = {
  teaserType: TeaserType.DfpAd | TeaserType.NativeAd
  publisherProvidedID: string
  /** Title of the whole list. The `sectionTitle` of a `Teaser` is the title of the story's group in the list. */
  sectionTitle?: string
  targetingInfo: TargetingInfo
}

type StoryShortsRow = { teaserType: TeaserType.StoryShortsScroller; section?: FeedSectionSlugs.LOCAL }

/** These rows contain no data. The component of each row gets its data from elsewhere. */
type PlainRow = {
  teaserType:
    | TeaserType.Alert
    | TeaserType.GeneralAlertScroller
    | TeaserType.Custom
    | TeaserType.WeatherWidget
    | TeaserType.ShortsFeedback
}

/** An item of a list on the screen: a story, an ad or a special row. `teaserType` tells them apart. */
export type FeedItem = Teaser | TeaserAd | StoryShortsRow | PlainRow

export const isTeaser = (item: FeedItem): item is Teaser => item.teaserType === TeaserType.Teaser
export const isDfpAd = (item: FeedItem): item is TeaserAd => item.teaserType === TeaserType.DfpAd
export const isNativeAd = (item: FeedItem): item is TeaserAd => item.teaserType === TeaserType.NativeAd
export const isStoryShortsScroller = (item: FeedItem): item is StoryShortsRow =>
  item.teaserType === TeaserType.StoryShortsScroller
export const isGeneralAlertsScroller = (item: FeedItem) => item.teaserType === TeaserType.GeneralAlertScroller
export const isCustomTeaser = (item: FeedItem) => item.teaserType === TeaserType.Custom
export const isWeatherWidget = (item: FeedItem) => item.teaserType === TeaserType.WeatherWidget
export const isShortsFeedback = (item: FeedItem) => item.teaserType === TeaserType.ShortsFeedback

export const isLargeCard = (item: FeedItem) => 'cardSize' in item && item.cardSize === CardSize.LARGE
export const isSmallCard = (item: FeedItem) => !isLargeCard(item)
export const isLargeTeaser = (item: FeedItem): item is Teaser => isTeaser(item) && isLargeCard(item)
export const isSmallTeaser = (item: FeedItem): item is Teaser => isTeaser(item) && isSmallCard(item)
