import { ld } from '../flagClient'

// These two take the state because callers hand it to them; the value is the served one all the same.
export const selectTeaserAdInterval = (_state?: unknown) => ld.get('teaserConfig').adInterval
export const selectTeaserAdStartOffset = (_state?: unknown) => ld.get('teaserConfig').adStartOffset
export const selectTeaserNativeAdInterval = () => ld.get('teaserConfig').nativeAdInterval
export const selectTeaserNativeAdStartOffset = () => ld.get('teaserConfig').nativeAdStartOffset
export const selectGalleryConfig = () => ld.get('galleryConfig')
export const selectGalleryAdInterval = () => ld.get('galleryConfig').galleryAdInterval
export const selectGalleryAdOffset = () => ld.get('galleryConfig').galleryAdOffset
export const selectStoryAdInterval = () => ld.get('storyConfig').storyAdInterval
export const selectStoryAdOffset = () => ld.get('storyConfig').storyAdOffset
export const selectExploreAdInterval = () => ld.get('exploreConfig').adInterval
export const selectExploreAdStartOffset = () => ld.get('exploreConfig').adStartOffset
export const selectExploreNativeAdInterval = () => ld.get('exploreConfig').nativeAdInterval
export const selectExploreNativeAdStartOffset = () => ld.get('exploreConfig').nativeAdStartOffset
export const selectShortsAdIntervalConfig = () => ld.get('shortsAdIntervalConfig')
export const selectVideoShortsAdInterval = () => ld.get('videoShortsAdInterval')
