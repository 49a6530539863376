import { hasBannerAds } from '@/platform/ads'
import type { TargetingInfo } from './targetingInfo'

type AdItem = { targetingInfo: TargetingInfo }

export function setTargetInfoPos<Ad extends AdItem>(item: Ad, position: number): Ad {
  return { ...item, targetingInfo: { ...item.targetingInfo, pos: String(position) } }
}

type AdSlots<Ad> = {
  ad: Ad
  /** Number of stories before the first ad. 0 for no ads. */
  startOffset: number
  /** After the first ad, every `interval`-th item is an ad. */
  interval: number
}

/**
 * Inserts ads between the stories, and numbers the ads of each slot. If `mayFollow` returns false for the index of a
 * story, the ad is inserted after a later story.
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
  /** Whether ads are allowed only at the end of a group of stories. */
  handleInterSectionAds: boolean
}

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

/** Inserts ads into the story shorts. Returns the same array when the configuration allows no ads. */
export function injectAdsShorts<Story, Ad extends AdItem>(input: ShortsAds<Story, Ad>): (Story | Ad)[] {
  const { teasers = [], teaserAd, shortsAdIntervalConfig } = input
  const { adStartOffset, adInterval } = shortsAdIntervalConfig
  if (adStartOffset === 0 || adInterval === 1) return teasers
  // An interval of 0 allows a single ad.
  const slots = { ad: teaserAd, startOffset: adStartOffset, interval: adInterval || Infinity }
  return placeAds(teasers, [slots], () => true)
}
