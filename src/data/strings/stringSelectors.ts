/*
 * Reads UI texts from the string table in the store. Most selectors return one screen's group of
 * texts, and all of them start from `selectAllStrings`, so a new table reaches them together.
 * `getString` serves callers that know a text only by its path. The ad labels are merged from two
 * groups and therefore need a cache, while the other groups are returned as they are.
 */
import { createSelector } from '@reduxjs/toolkit'
import { NAMESPACE, type StringsState } from './stringsSlice'

/**
 * The selectors need only this part of the state, so a store with nothing but the strings reducer
 * is enough for them.
 */
type StringsRoot = { [NAMESPACE]: StringsState }

export const selectLanguageCode = (state: StringsRoot) => state[NAMESPACE].code
export const selectAllStrings = (state: StringsRoot) => state[NAMESPACE].strings

/** Returns the value at a path such as "feed.footer.button". Undefined if a key is missing. */
export function getString(state: StringsRoot, path: string | readonly string[]): unknown {
  // An array is used as it is, so its keys may contain dots. An empty array returns the whole
  // table.
  const keys = typeof path === 'string' ? path.split('.') : path
  // Goes one level down for each key. "feed.footer.button" passes through `feed` and `footer` to
  // the text. One more key, such as "length", gives undefined, because a text is not an object.
  // After a miss the value stays undefined for the remaining keys. Only own keys count, so
  // "constructor" finds nothing.
  return keys.reduce<unknown>(
    (value, key) =>
      typeof value === 'object' && value !== null && Object.hasOwn(value, key)
        ? (value as Record<string, unknown>)[key]
        : undefined,
    selectAllStrings(state),
  )
}

/** Labels of ad cards. Returns the same object until the string table changes. */
export const selectAdStrings = createSelector([selectAllStrings], (strings) => ({
  ...strings.teaserCards,
  ...strings.sponsorshipPill,
}))

/**
 * This and the selectors below return objects of the table itself. They stay the same between
 * calls without a cache, so components don't render again for nothing.
 */
export const selectTeaserCardStrings = (state: StringsRoot) => selectAllStrings(state).teaserCards
export const selectSearchScreenStrings = (state: StringsRoot) => selectAllStrings(state).searchScreen
export const selectWeatherWidgetStrings = (state: StringsRoot) =>
  selectAllStrings(state).feed.weatherWidgetHeader
export const selectAlertCarouselStrings = (state: StringsRoot) => selectAllStrings(state).feed.alertCarousel
export const getStoryStrings = (state: StringsRoot) => selectAllStrings(state).story
export const selectErrorScreenStrings = (state: StringsRoot) => selectAllStrings(state).errorScreen
export const selectWeatherScreenStrings = (state: StringsRoot) => selectAllStrings(state).weatherScreen
export const selectWatchScreenStrings = (state: StringsRoot) => selectAllStrings(state).watch
/**
 * The whole group, including the weather header and the alert carousel that have selectors of
 * their own above.
 */
export const selectFeedScreenStrings = (state: StringsRoot) => selectAllStrings(state).feed
export const selectSettingsScreenStrings = (state: StringsRoot) => selectAllStrings(state).settingsScreen
export const selectMeScreenStrings = (state: StringsRoot) => selectAllStrings(state).meScreen
export const selectHelpSupportScreenStrings = (state: StringsRoot) =>
  selectAllStrings(state).helpSupportScreen
export const selectSettingsCopyrightScreenStrings = (state: StringsRoot) =>
  selectAllStrings(state).settingsCopyrightScreenStrings
export const selectExploreScreenStrings = (state: StringsRoot) => selectAllStrings(state).exploreScreen
export const selectSplashScreenStrings = (state: StringsRoot) => selectAllStrings(state).splashScreen
export const selectNewsletterPreferencesScreenStrings = (state: StringsRoot) =>
  selectAllStrings(state).newsletterPreferencesScreen
export const selectChangePasswordScreenStrings = (state: StringsRoot) =>
  selectAllStrings(state).changePasswordScreen
export const selectChangePasswordOpenMailScreenStrings = (state: StringsRoot) =>
  selectAllStrings(state).changePasswordOpenMailScreen
export const selectEditProfileScreenStrings = (state: StringsRoot) =>
  selectAllStrings(state).editProfileScreen
export const selectAudioPopUpStrings = (state: StringsRoot) => selectAllStrings(state).audioPopUpStrings
export const selectNotificationsOptinInCardStrings = (state: StringsRoot) =>
  selectAllStrings(state).notificationsOptinInCard
export const selectShortsTooltipStrings = (state: StringsRoot) => selectAllStrings(state).shortsTooltip
export const selectShortsBottomNavTooltipStrings = (state: StringsRoot) =>
  selectAllStrings(state).shortsBottomNavTooltip
