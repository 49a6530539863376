/*
 * Reads single sections of the theme out of the store's state, so that a component receives only
 * the styles it draws with. Each selector begins with `selectTheme`, either directly or through a
 * broader selector defined here, and then follows property names. Nothing is computed or copied on
 * the way, so as long as `selectTheme` returns the same theme object, a selector returns the same
 * section object too. The chains have no fallback for a missing parent: without `feed`, for
 * example, the selectors below it throw instead of returning undefined.
 */
import { selectTheme, type ThemeRoot } from './selectTheme'
import type { ButtonTheme } from './ButtonTypes'

export const selectNavigatorBottomTabThemeConfig = (state: ThemeRoot) => selectTheme(state).bottomNavigation
/**
 * Parent of the selectors down to `selectNativeAdSponsorshipHeadlineTheme`. They go through this
 * one, so moving the feed's styles within the theme needs a change only here.
 */
export const selectFeedThemeConfig = (state: ThemeRoot) => selectTheme(state).feed
export const selectFeedFooterThemeConfig = (state: ThemeRoot) => selectFeedThemeConfig(state).footer
/**
 * The styles come from `feed.tabBar`. The bottom bar's styles are elsewhere, in the top-level
 * `bottomNavigation`, so a change to one does not reach the other.
 */
export const selectTopNavBarTheme = (state: ThemeRoot) => selectFeedThemeConfig(state).tabBar
export const selectWeatherWidgetThemeConfig = (state: ThemeRoot) =>
  selectFeedThemeConfig(state).weatherWidgetTheme
export const selectAlertCarouselThemeConfig = (state: ThemeRoot) =>
  selectFeedThemeConfig(state).alertCarouselTheme
export const selectAlertsDrawerTheme = (state: ThemeRoot) => selectFeedThemeConfig(state).alertsDrawerTheme
export const selectGeneralAlertCardTheme = (state: ThemeRoot) =>
  selectFeedThemeConfig(state).generalAlertCardTheme
export const selectFeedSectionTitleThemeConfig = (state: ThemeRoot) =>
  selectFeedThemeConfig(state).sectionTitleTheme
export const selectNativeAdFeedListItemPlaceholderTheme = (state: ThemeRoot) =>
  selectFeedThemeConfig(state).nativeAdFeedListItemPlaceholderTheme
export const selectNativeAdSponsorshipHeadlineTheme = (state: ThemeRoot) =>
  selectFeedThemeConfig(state).nativeAdSponsorshipHeadlineTheme

/** Styles of a button type. Undefined for a type without styles. */
export const selectButtonThemeConfig = (state: ThemeRoot, type: string): ButtonTheme | undefined =>
  (selectTheme(state).buttons as Record<string, ButtonTheme>)[type]

/**
 * Parent of the two selectors that follow, which read `teasers.newsfeed` and
 * `teasers.largeTeaser`.
 */
export const selectTeasersTheme = (state: ThemeRoot) => selectTheme(state).teasers
export const selectTeaserNewsFeedThemeConfig = (state: ThemeRoot) => selectTeasersTheme(state).newsfeed
export const selectLargeTeaserTheme = (state: ThemeRoot) => selectTeasersTheme(state).largeTeaser
export const selectSnackBarThemeConfig = (state: ThemeRoot) => selectTheme(state).snackBar
export const selectNavigatorThemeConfig = (state: ThemeRoot) => selectTheme(state).navigator
export const selectStoryScreenThemeConfig = (state: ThemeRoot) => selectTheme(state).storyScreen
/**
 * The gallery has no top-level section. Its styles are part of `storyScreen`, so a theme that
 * replaces that section must bring `gallery` along.
 */
export const selectGalleryTheme = (state: ThemeRoot) => selectStoryScreenThemeConfig(state).gallery
export const selectErrorScreenDefaultThemeConfig = (state: ThemeRoot) => selectTheme(state).errorScreen
export const selectSplashScreenThemeConfig = (state: ThemeRoot) => selectTheme(state).splashScreen
export const selectWeatherScreenThemeConfig = (state: ThemeRoot) => selectTheme(state).weatherScreen
/**
 * Sits beside `weatherScreen` in the theme, not inside it, so neither section inherits values from
 * the other here.
 */
export const selectWeatherSearchScreenTheme = (state: ThemeRoot) => selectTheme(state).weatherSearchScreen
/**
 * Root of the longest chain in this module; the selectors down to `selectLiveSectionScheduleTheme`
 * build on it.
 */
export const selectWatchTheme = (state: ThemeRoot) => selectTheme(state).watch
export const selectWatchNavTheme = (state: ThemeRoot) => selectWatchTheme(state).tabNav
export const selectWatchVideoPlayerTheme = (state: ThemeRoot) => selectWatchTheme(state).videoPlayer
export const selectWatchScreenTheme = (state: ThemeRoot) => selectWatchTheme(state).screen
export const selectLiveSectionTheme = (state: ThemeRoot) => selectWatchScreenTheme(state).liveSection
/**
 * Resolves to `watch.screen.liveSection.schedule`, one property for each selector in the chain.
 * Renaming any of these levels in the theme affects this result.
 */
export const selectLiveSectionScheduleTheme = (state: ThemeRoot) => selectLiveSectionTheme(state).schedule
export const selectSettingsScreenTheme = (state: ThemeRoot) => selectTheme(state).settingsScreen
export const selectSettingsCopyrightScreenTheme = (state: ThemeRoot) =>
  selectTheme(state).settingsCopyrightScreen
export const selectMeScreenTheme = (state: ThemeRoot) => selectTheme(state).meScreen
export const selectHelpSupportScreenTheme = (state: ThemeRoot) => selectTheme(state).helpSupportScreen
/**
 * `switch` is a reserved word. It is valid as a property name, as here, but destructuring it from
 * the theme needs another variable name.
 */
export const selectSwitchTheme = (state: ThemeRoot) => selectTheme(state).switch
export const selectDismissableTheme = (state: ThemeRoot) => selectTheme(state).dismissable
export const selectScreenNameScreenTheme = (state: ThemeRoot) => selectTheme(state).screenNameScreen
export const selectExploreScreenTheme = (state: ThemeRoot) => selectTheme(state).explore
export const selectSearchScreenTheme = (state: ThemeRoot) => selectTheme(state).searchScreen
export const selectOpenWebTCTheme = (state: ThemeRoot) => selectTheme(state).openWebTC
/**
 * Reads a top-level section of its own, which is part of neither `explore` nor `feed`.
 */
export const selectExploreFeedListTheme = (state: ThemeRoot) => selectTheme(state).exploreFeedList
export const selectModalTheme = (state: ThemeRoot) => selectTheme(state).modal
/**
 * The theme's key is `pushOptInCard`, so a search for the selector's name does not lead to the
 * styles.
 */
export const selectOptInCardTheme = (state: ThemeRoot) => selectTheme(state).pushOptInCard
export const selectExpandableDrawerTheme = (state: ThemeRoot) => selectTheme(state).expandableDrawer
export const selectTooltipTheme = (state: ThemeRoot) => selectTheme(state).tooltip
export const selectAdTheme = (state: ThemeRoot) => selectTheme(state).ad
export const selectAccountDeletedScreenTheme = (state: ThemeRoot) => selectTheme(state).accountDeletedScreen
export const selectAuthenticationStartScreenTheme = (state: ThemeRoot) =>
  selectTheme(state).authenticationStartScreen
export const selectNewsletterPreferencesScreenTheme = (state: ThemeRoot) =>
  selectTheme(state).newsletterPreferencesScreen
export const selectChangePasswordScreenTheme = (state: ThemeRoot) => selectTheme(state).changePasswordScreen
export const selectChangePasswordOpenMailScreenTheme = (state: ThemeRoot) =>
  selectTheme(state).changePasswordOpenMailScreen
/**
 * The key is `manageAccount`, without the `Screen` ending that the neighbouring keys have.
 */
export const selectManageAccountScreenTheme = (state: ThemeRoot) => selectTheme(state).manageAccount
export const selectEditProfileScreenTheme = (state: ThemeRoot) => selectTheme(state).editProfileScreen
