/*
 * Supplies settings and asset URLs for the shorts. Plain values come straight from the flag
 * service, whereas asset URLs are built under the `graphics/shorts` folder of the common path. A
 * selector for a single URL can rebuild it on each call, because equal strings compare as equal.
 * The selectors for groups of URLs are memoized, since a new object would look like a change to a
 * component that compares by reference.
 */
import { lruMemoize } from '@reduxjs/toolkit'
import { normalize } from '@/lib/urls'
import { ld } from '../flagClient'
import { selectCommonPath } from './assets'
import { fileUrls } from './fileUrls'

export const selectShortsToggleOverride = () => ld.get('shortsToggleOverride')
export const selectShortsToggleOverrideValue = () => ld.get('shortsToggleOverrideValue')
export const selectVideoShortsCallLetterOverride = () => ld.get('videoShortsCallLetterOverride')
export const selectShortsGeneralAlertScrollerSectionTitle = () =>
  ld.get('shortsGeneralAlertScrollerSectionTitle')
export const selectFeedbackShortIndex = () => ld.get('feedbackShortIndex')
export const selectWeatherWidgetShortsIndex = () => ld.get('weatherWidgetShortsIndex')

const shortsGraphics = (file: string) => normalize(`${selectCommonPath()}/graphics/shorts/${file}`)
export const selectShortsSwipeAnimation = () => shortsGraphics('swipe_animation.json')
export const selectVideoShortsAdPlaceholderVideo = () => shortsGraphics('shorts_video_ad_placeholder.mp4')

/**
 * The common path is an argument here, so it serves as the cache key: the same path gives the same
 * object, and a different one rebuilds the icons.
 */
const tooltipIcons = lruMemoize((commonPath: string) =>
  fileUrls(`${commonPath}/graphics/shorts`, {
    toggleOnIcon: 'tooltip_toggle_on.svg',
    toggleOffIcon: 'tooltip_toggle_off.svg',
    onboardingGraphic: 'shorts_prompt.svg',
  }),
)
export const selectShortsTooltipIcons = () => tooltipIcons(selectCommonPath())

/**
 * The path is read inside the function, at the first call and not at import.
 */
const videoShortsAssets = lruMemoize(() =>
  fileUrls(`${selectCommonPath()}/graphics/shorts`, {
    mutedAudioButton: 'video_mute.svg',
    unmutedAudioButton: 'video_unmute.svg',
  }),
)
const storyShortsAssets = lruMemoize(() =>
  fileUrls(`${selectCommonPath()}/graphics/shorts`, { galleryIcon: 'gallery.svg', videoIcon: 'video.svg' }),
)
// These two selectors return the same object until the app is restarted, even if `assetsBaseUrl` changes.
export const selectVideoShortsAssets = () => videoShortsAssets()
export const selectStoryShortsAssets = () => storyShortsAssets()
