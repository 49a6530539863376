import { hasBannerAds } from '@/platform/ads'
import type { TargetingInfo } from './targetingInfo'

type AdItem = { targetingInfo: TargetingInfo }

export function setTargetInfoPos<Ad extends AdItem>(item: Ad, position: number): Ad {
  return { ...item, targetingInfo: { ...item.targetingInfo, pos: String(position) } }
}

type AdSlots<Ad> = {
  ad: Ad
  /** How many stories stand before the first ad; 0 for no ads. */
  startOffset: number
  /** Every how-many-th item after the first ad is an ad again. */
  interval: number
}

/**
 * Places copies of the ads among the stories, those of each kind numbered in the order of the list. An ad
 * that is due waits until it may follow a story.
 */
function placeAds<Story, Ad extends AdItem>(
  stories: Story[],
  slots: AdSlots<Ad>[],
  mayFollow: (index: number) => boolean,
): (Story | Ad)[] {
  if (!hasBannerAds) return stories
  const counters = slots
    .filter(({ startOffset, interval }) => startOffset > 0 && interval > 1)
    .map(({ ad, startOffset, interval }) => ({
      ad,
      gap: interval - 1,
      storiesLeft: startOffset,
      position: 0,
    }))

  return stories.flatMap((story, index) => {
    const items: (Story | Ad)[] = [story]
    for (const counter of counters) {
      counter.storiesLeft -= 1
      if (counter.storiesLeft > 0 || !mayFollow(index)) continue
      items.push(setTargetInfoPos(counter.ad, counter.position))
      counter.position += 1
      counter.storiesLeft = counter.gap
    }
    return items
  })
}

type FeedAds<Story, Ad> = {
  teasers: Story[]
  adInterval: number
  adStartOffset: number
  nativeAdInterval: number
  nativeAdStartOffset: number
  teaserAd: Ad
  nativeAd: Ad
  ffNativeUiAds: boolean
  /** Ads stand only where a group of stories ends. */
  handleInterSectionAds: boolean
}

/** The ads of a news list. */
export function injectAds<Story extends { sectionTitle?: string }, Ad extends AdItem>(
  input: FeedAds<Story, Ad>,
): (Story | Ad)[] {
  const { teasers, ffNativeUiAds, handleInterSectionAds } = input
  const slots = [{ ad: input.teaserAd, startOffset: input.adStartOffset, interval: input.adInterval }]
  if (ffNativeUiAds)
    slots.push({
      ad: input.nativeAd,
      startOffset: input.nativeAdStartOffset,
      interval: input.nativeAdInterval,
    })
  const endsGroup = (index: number) => teasers[index]?.sectionTitle !== teasers[index + 1]?.sectionTitle
  return placeAds(teasers, slots, (index) => !handleInterSectionAds || endsGroup(index))
}

type ShortsAds<Story, Ad> = {
  teasers?: Story[]
  teaserAd: Ad
  shortsAdIntervalConfig: { adStartOffset: number; adInterval: number }
}

/** The ads of the story shorts; without any, the very list that was given. */
export function injectAdsShorts<Story, Ad extends AdItem>(input: ShortsAds<Story, Ad>): (Story | Ad)[] {
  const { teasers = [], teaserAd, shortsAdIntervalConfig } = input
  const { adStartOffset, adInterval } = shortsAdIntervalConfig
  if (adStartOffset === 0 || adInterval === 1) return teasers
  // An interval of 0 allows a single ad.
  const slots = { ad: teaserAd, startOffset: adStartOffset, interval: adInterval || Infinity }
  return placeAds(teasers, [slots], () => true)
}
