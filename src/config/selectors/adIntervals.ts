import { defaultRemoteConfig } from '../remoteConfig'
import { ld } from '../flagClient'
import { steady } from './steady'

const { storyConfig, galleryConfig, teaserConfig, exploreConfig } = defaultRemoteConfig

type SpacedAds = 'teaserConfig' | 'exploreConfig' | 'shortsAdIntervalConfig' | 'videoShortsAdInterval'

/**
 * If the served object has no interval, there are no ads. An interval of 0 allows a single ad, if an offset is served,
 * too.
 */
function spacingOf(key: SpacedAds) {
  const { adInterval, adStartOffset } = ld.get(key)
  if (adInterval === undefined) return { adInterval: 0, adStartOffset: 0 }
  return {
    adInterval,
    adStartOffset: adStartOffset ?? (adInterval && defaultRemoteConfig[key].adStartOffset),
  }
}

// These two selectors accept the store's state, because callers pass it, but read the served value.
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
