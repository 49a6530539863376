import { defaultRemoteConfig } from '../remoteConfig'
import { ld } from '../flagClient'
import { steady } from './steady'

const { storyConfig, galleryConfig, teaserConfig, exploreConfig } = defaultRemoteConfig

type SpacedAds = 'teaserConfig' | 'exploreConfig' | 'shortsAdIntervalConfig' | 'videoShortsAdInterval'

/** Without an interval there are no ads. One of 0 allows a single ad, if it is told where that stands. */
function spacingOf(key: SpacedAds) {
  const { adInterval, adStartOffset } = ld.get(key)
  if (adInterval === undefined) return { adInterval: 0, adStartOffset: 0 }
  return {
    adInterval,
    adStartOffset: adStartOffset ?? (adInterval && defaultRemoteConfig[key].adStartOffset),
  }
}

// These two take the state because callers hand it to them; the value is the served one all the same.
export const selectTeaserAdInterval = (_state?: unknown) => spacingOf('teaserConfig').adInterval
export const selectTeaserAdStartOffset = (_state?: unknown) => spacingOf('teaserConfig').adStartOffset
export const selectTeaserNativeAdInterval = () => ld.get('teaserConfig').nativeAdInterval ?? 0
export const selectTeaserNativeAdStartOffset = () =>
  ld.get('teaserConfig').nativeAdStartOffset ?? teaserConfig.nativeAdStartOffset
export const selectGalleryConfig = () => ld.get('galleryConfig')
export const selectGalleryAdInterval = () => ld.get('galleryConfig').galleryAdInterval ?? 0
export const selectGalleryAdOffset = () =>
  ld.get('galleryConfig').galleryAdOffset ?? galleryConfig.galleryAdOffset
export const selectStoryAdInterval = () => ld.get('storyConfig').storyAdInterval ?? 0
export const selectStoryAdOffset = () => ld.get('storyConfig').storyAdOffset ?? storyConfig.storyAdOffset
export const selectExploreAdInterval = () => spacingOf('exploreConfig').adInterval
export const selectExploreAdStartOffset = () => spacingOf('exploreConfig').adStartOffset
export const selectExploreNativeAdInterval = () => ld.get('exploreConfig').nativeAdInterval ?? 0
export const selectExploreNativeAdStartOffset = () =>
  ld.get('exploreConfig').nativeAdStartOffset ?? exploreConfig.nativeAdStartOffset
export const selectShortsAdIntervalConfig = steady(() => spacingOf('shortsAdIntervalConfig'))
export const selectVideoShortsAdInterval = steady(() => spacingOf('videoShortsAdInterval'))
