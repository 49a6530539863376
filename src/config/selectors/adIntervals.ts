import { defaultRemoteConfig } from '../remoteConfig'
import { ld } from '../flagClient'
import { memoizeSelector } from './memoizeSelector'

const { storyConfig, galleryConfig, teaserConfig, exploreConfig } = defaultRemoteConfig

type SpacedAds = 'teaserConfig' | 'exploreConfig' | 'shortsAdIntervalConfig' | 'videoShortsAdInterval'

/**
 * Without a served interval, there are no ads. With an interval of 0, there is a single ad at `adStartOffset`, or none
 * if the service sends no offset or 0.
 */
function getAdSpacing(key: SpacedAds) {
  const { adInterval, adStartOffset } = ld.get(key)
  if (adInterval === undefined) return { adInterval: 0, adStartOffset: 0 }
  return {
    adInterval,
    adStartOffset: adStartOffset ?? (adInterval && defaultRemoteConfig[key].adStartOffset),
  }
}

// These two selectors accept the store's state, but don't use it, because the values come from the flag service.
export const selectTeaserAdInterval = (_state?: unknown) => getAdSpacing('teaserConfig').adInterval
export const selectTeaserAdStartOffset = (_state?: unknown) => getAdSpacing('teaserConfig').adStartOffset
export const selectTeaserNativeAdInterval = () => ld.get('teaserConfig').nativeAdInterval ?? 0
export const selectTeaserNativeAdStartOffset = () =>
  ld.get('teaserConfig').nativeAdStartOffset ?? teaserConfig.nativeAdStartOffset
export const selectGalleryConfig = () => ld.get('galleryConfig')
export const selectGalleryAdInterval = () => ld.get('galleryConfig').galleryAdInterval ?? 0
export const selectGalleryAdOffset = () =>
  ld.get('galleryConfig').galleryAdOffset ?? galleryConfig.galleryAdOffset
export const selectStoryAdInterval = () => ld.get('storyConfig').storyAdInterval ?? 0
export const selectStoryAdOffset = () => ld.get('storyConfig').storyAdOffset ?? storyConfig.storyAdOffset
export const selectExploreAdInterval = () => getAdSpacing('exploreConfig').adInterval
export const selectExploreAdStartOffset = () => getAdSpacing('exploreConfig').adStartOffset
export const selectExploreNativeAdInterval = () => ld.get('exploreConfig').nativeAdInterval ?? 0
export const selectExploreNativeAdStartOffset = () =>
  ld.get('exploreConfig').nativeAdStartOffset ?? exploreConfig.nativeAdStartOffset
export const selectShortsAdIntervalConfig = memoizeSelector(() => getAdSpacing('shortsAdIntervalConfig'))
export const selectVideoShortsAdInterval = memoizeSelector(() => getAdSpacing('videoShortsAdInterval'))
