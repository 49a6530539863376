/*
 * Reads the switches for features from the flag service, mostly one key per selector and without a
 * check or conversion. Two of them also need an account id from the build, so the flag alone can't
 * enable those features. The flags are read during the call and not at import, so a changed flag
 * takes effect at the next call. Only the list of weather links is built here, which is why it
 * alone is memoized.
 */
import { selectIdentityTenant, selectSpotImSpotId } from '../buildConfig'
import { ld } from '../flagClient'
import { defaultRemoteConfig } from '../remoteConfig'
import { memoizeSelector } from './memoizeSelector'
import { completeItems } from './usableItems'

export const selectFfNativeUiAds = () => ld.get('ffNativeUiAds')
export const selectFfWeatherTrafficMap = () => ld.get('ffWeatherTrafficMap')
export const selectFfNewStoriesButton = () => ld.get('ffNewStoriesButton')
export const selectFfShowWeatherLocationBox = () => ld.get('ffShowWeatherLocationBox')
export const selectFfDrivingConditionsWidget = () => ld.get('ffDrivingConditionsWidget')
export const selectFfDrivingConditionsAd = () => ld.get('ffDrivingConditionsAd')
export const selectFfEnableSplashScreenAdUnit = () => ld.get('ffEnableSplashScreenAdUnit')
export const selectFfEnableAdParams = () => ld.get('ffEnableAdParams')
export const selectFfSkipBadAds = () => ld.get('ffSkipBadAds')
export const selectFfEnableTabletMode = () => ld.get('ffEnableTabletMode')
export const selectFfEnableReadAloudAds = () => ld.get('ffEnableReadAloudAds')
/**
 * Links without a title or URL are dropped: of `{ title: 'A' }`, `{ url: '/b' }` and a link with
 * both, only the last remains. Memoizing keeps the same array between calls, because components
 * compare results by reference.
 */
export const selectFfHelpfulWeatherLinks = memoizeSelector(() =>
  completeItems(ld.get('ffHelpfulWeatherLinks'), defaultRemoteConfig.ffHelpfulWeatherLinks, ['title', 'url']),
)
export const selectFfShowStoryRelatedTags = () => ld.get('ffShowStoryRelatedTags')
export const selectFfEnableBookmarking = () => ld.get('ffEnableBookmarking')
export const selectFfEnableKetch = () => ld.get('ffEnableKetch')
export const selectFfEnableWidgets = () => ld.get('ffEnableWidgets')
export const selectFfEnableQuorvex = () => ld.get('ffEnableQuorvex')
export const selectFfShowVideoShortsTab = () => ld.get('ffShowVideoShortsTab')
export const selectFfShowVideoShortsToggle = () => ld.get('ffShowVideoShortsToggle')
export const selectFfEnableCustomTeaser = () => ld.get('ffEnableCustomTeaser')
export const selectFfShortsToggleDefaultOn = () => ld.get('ffShortsToggleDefaultOn')
export const selectFfExperimentActive = () => ld.get('ffExperimentActive')
export const selectFfExperimentName = () => ld.get('ffExperimentName')
export const selectFfEnableShortsToggle = () => ld.get('ffEnableShortsToggle')
export const selectFfStoryDetailExperiment = () => ld.get('ffStoryDetailExperiment')
export const selectFfTopStoriesTimestampExperiment = () => ld.get('ffTopStoriesTimestampExperiment')
export const selectFfTopStoriesTimestampExperimentActive = () =>
  ld.get('ffTopStoriesTimestampExperimentActive')
export const selectFfEnableGeneralAlertScrollerShorts = () => ld.get('ffEnableGeneralAlertScrollerShorts')

/**
 * `Boolean` turns a missing id into false. Without it, `&&` would return the id itself, for
 * example undefined.
 */
export const selectffEnableUserComment = () => Boolean(selectSpotImSpotId()) && ld.get('ffEnableUserComment')
/**
 * From here on, the selector names no longer mirror the keys, so search for the key to find where
 * a flag is read.
 */
export const selectQuillmarkNavEnabled = () => ld.get('ffEnableQuillmarkNav')
export const selectWeatherV2Enabled = () => ld.get('ffEnableWeatherV2')
export const selectEnableWatchV2 = () => ld.get('ffEnableWatchV2')
export const selectEnableIMA = () => ld.get('ffEnableIMA')
export const selectStoryReadAloudEnabled = () => ld.get('ffEnableStoryReadAloud')
export const selectUseLiveVideoStatus = () => ld.get('ffUseLiveVideoStatus')
/**
 * The tenant comes from the build. Without one the result is false, even if `ffUserRegistration`
 * is served as true.
 */
export const selectUserRegistrationFlowFlag = () =>
  Boolean(selectIdentityTenant()) && ld.get('ffUserRegistration')
/**
 * Read without the tenant check, so this can be true while the selector above returns false.
 */
export const selectUserRegistrationPromptFlag = () => ld.get('ffUserRegistrationPrompt')
export const selectAppleLoginFlag = () => ld.get('ffAppleLogin')
export const selectDAIEnabled = () => ld.get('daiEnabled')
