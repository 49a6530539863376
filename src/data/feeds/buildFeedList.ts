/*
 * Turns the stories of a section into the list that a screen shows. `withAds` places the ads
 * first; for Top Stories, `addTopStoriesRows` then splices the special rows into that list in
 * place. The order matters, since each row is placed by its index in a list that already holds the
 * ads and the rows added before it.
 */
import {
  selectBundleId,
  selectCustomTeaserConfig,
  selectFfEnableCustomTeaser,
  selectFfEnableShortsToggle,
  selectTeaserAdInterval,
  selectTeaserAdStartOffset,
} from '@/config'
import { injectAds } from '../ads/injectAds'
import { PAGE_TYPES } from '../ads/targetingInfo'
import type { FeedItem, TeaserAd } from './FeedItem'
import { customTeaserIndex, findFirstOrLastIndexBySectionTitle } from './itemIndexes'
import { FeedSectionSlugs, TeaserType, type SectionConfig, type Teaser } from './Teaser'

export type NativeAdOptions = {
  nativeAdInterval?: number
  nativeAdStartOffset?: number
  ffNativeUiAds?: boolean
}

type FeedListInput = NativeAdOptions & {
  sectionConfig: SectionConfig
  teasers: Teaser[]
  publisherProvidedID: string
}

/** Remote settings for the ads and special rows between a section's stories. */
export const selectFeedRows = () => ({
  adInterval: selectTeaserAdInterval(),
  adStartOffset: selectTeaserAdStartOffset(),
  hasStoryShorts: selectFfEnableShortsToggle(),
  customTeaser: selectFfEnableCustomTeaser() ? selectCustomTeaserConfig() : undefined,
})

/** Builds a section's displayed list: its stories with ads and, on Top Stories, some special rows. */
export function buildFeedList(input: FeedListInput): FeedItem[] {
  const list = withAds(input)
  if (input.sectionConfig.section === FeedSectionSlugs.TOP_STORIES) addTopStoriesRows(list)
  return list
}

function withAds({ sectionConfig, teasers, publisherProvidedID, ...native }: FeedListInput): FeedItem[] {
  const { section, path, title } = sectionConfig
  const isTopStories = section === FeedSectionSlugs.TOP_STORIES
  const teaserAd: TeaserAd = {
    teaserType: TeaserType.DfpAd,
    publisherProvidedID,
    sectionTitle: title || '',
    targetingInfo: {
      path,
      page: isTopStories ? PAGE_TYPES.home : PAGE_TYPES.section,
      bundle_id: selectBundleId(),
    },
  }
  const nativeAd: TeaserAd = { ...teaserAd, teaserType: TeaserType.NativeAd }
  const { adInterval, adStartOffset } = selectFeedRows()
  // An interval of 0 with a start other than 0 means a single ad, which gets no `pos`. With ten
  // stories and a start of 4, it follows the fourth story. With a start of 12, the first `slice`
  // takes all ten and the ad ends the list.
  if (adInterval === 0 && adStartOffset !== 0 && teasers.length > 0)
    return [...teasers.slice(0, adStartOffset), teaserAd, ...teasers.slice(adStartOffset)]

  return injectAds({
    teasers,
    adInterval,
    adStartOffset,
    nativeAdInterval: native.nativeAdInterval ?? 0,
    nativeAdStartOffset: native.nativeAdStartOffset ?? 0,
    teaserAd,
    nativeAd,
    ffNativeUiAds: native.ffNativeUiAds ?? false,
    handleInterSectionAds: isTopStories,
  })
}

const LOCAL_NEWS = 'LOCAL NEWS'

function addTopStoriesRows(list: FeedItem[]) {
  const { hasStoryShorts, customTeaser } = selectFeedRows()
  const firstLocal = findFirstOrLastIndexBySectionTitle(list, LOCAL_NEWS)
  // One place before the group is usually the ad that separates it from the previous group, so the
  // alerts go above that ad. `Math.max` matters if the group starts the list: a start of -1 would
  // make `splice` count from the end.
  if (firstLocal >= 0)
    list.splice(Math.max(firstLocal - 1, 0), 0, { teaserType: TeaserType.GeneralAlertScroller })

  // This search has to follow the insertion above, which moves the local stories down by one.
  const lastLocal = findFirstOrLastIndexBySectionTitle(list, LOCAL_NEWS, true)
  if (hasStoryShorts && lastLocal >= 0)
    list.splice(lastLocal + 1, 0, {
      teaserType: TeaserType.StoryShortsScroller,
      section: FeedSectionSlugs.LOCAL,
    })

  // -1 means that the custom teaser is switched off or has no place in this list.
  const customPlace = customTeaser ? customTeaserIndex(list, customTeaser) : -1
  if (customPlace >= 0) list.splice(customPlace, 0, { teaserType: TeaserType.Custom })
}
