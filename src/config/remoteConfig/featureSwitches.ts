export const featureSwitches = {
  // News feed
  /**
   * Looks for new stories when the reader returns to the app, and offers them with a "New Stories" button. Lists
   * that are already open ignore a change.
   */
  ffNewStoriesButton: true,
  /**
   * Shows the weather above Top Stories and, if `weatherWidgetShortsIndex` is set, among the story shorts. Applies only
   * to readers who have not chosen in the app's settings.
   */
  defaultShowWeatherWidget: false,
  /** Shows the card that `customTeaserConfig` describes, in Top Stories and the story shorts. */
  ffEnableCustomTeaser: false,
  /**
   * Reports taps on the first group of Top Stories to the flag service, for an experiment that shows the age of these
   * stories.
   */
  ffTopStoriesTimestampExperimentActive: false,
  /**
   * Shows the age of the stories in the first group of Top Stories, such as "5h". Needs
   * `ffTopStoriesTimestampExperimentActive`.
   */
  ffTopStoriesTimestampExperiment: false,

  // Stories
  /** Shows links to a story's topics above its text. */
  ffShowStoryRelatedTags: true,
  /** Shows the comments of stories. Needs the station's account at the comment service. */
  ffEnableUserComment: true,
  /** Shows the "Listen" button in stories with a recording. */
  ffEnableStoryReadAloud: false,
  /** Plays an ad before a story is read aloud. Needs `ffEnableStoryReadAloud`. */
  ffEnableReadAloudAds: false,
  /** Shows the "Save" button in stories. */
  ffEnableBookmarking: false,

  // Story shorts: the news as pages to swipe through, instead of lists
  /** Lets the reader choose between story shorts and lists. Also adds a row of local story shorts to Top Stories. */
  ffEnableShortsToggle: false,
  /** Shows the news as story shorts until the reader has chosen. Applies from the next start of the app. */
  ffShortsToggleDefaultOn: false,
  /** Adds a page with the general alerts to the story shorts. See `shortsGeneralAlertScrollerSectionTitle`. */
  ffEnableGeneralAlertScrollerShorts: false,
  /**
   * Shows story shorts below each story, to readers who use story shorts. Needs `ffEnableShortsToggle`, and
   * `ffExperimentName` for the analytics.
   */
  ffExperimentActive: false,
  /**
   * Shows the story shorts below a story as pages to swipe through, instead of a row of cards. Needs
   * `ffExperimentActive`.
   */
  ffStoryDetailExperiment: false,

  // Video shorts
  /** Shows the tab with the video shorts, if `bottomNavBar` contains it. */
  ffShowVideoShortsTab: false,
  /** Lets the reader choose video shorts for the Watch tab. Has no effect with `ffShowVideoShortsTab`. */
  ffShowVideoShortsToggle: false,

  // Story shorts and video shorts
  /** Shows shorts to all readers, or to none, as `shortsToggleOverrideValue` says. Readers can no longer choose. */
  shortsToggleOverride: false,
  /**
   * With `shortsToggleOverride`, shows story shorts instead of lists, and, without `ffShowVideoShortsTab`, video shorts
   * instead of the live broadcast.
   */
  shortsToggleOverrideValue: false,

  // Videos
  /**
   * Shows the titles of the live shows in the schedule of the Watch tab, instead of the station's name, and adds all
   * other programmes to the full schedule. Applies when the schedule next loads.
   */
  ffEnableWatchV2: false,
  /** Lets the ad server insert ads into the live stream with the title "Live Broadcast". Only on Android. */
  ffEnableIMA: false,
  /** Adds data about the reader and the page to the URLs of videos, for ads that the video server inserts. */
  ffEnableAdParams: false,
  /** Counts failed ads before videos, for analytics. The video plays in any case. */
  ffSkipBadAds: false,

  // Weather
  /** Shows the box above the weather with which the reader chooses another place. */
  ffShowWeatherLocationBox: true,
  /**
   * Opens the radar and the traffic as maps that fill the screen. Otherwise, the radar on the weather screen can't be
   * enlarged, and traffic opens as a web page. On Android, the traffic map needs the station's `googleMapsKey`.
   */
  ffWeatherTrafficMap: true,
  /** Shows the driving conditions on the weather screen, after the next update of the weather. */
  ffDrivingConditionsWidget: false,
  /** Shows a sponsor's ad in the driving conditions. On Android, it needs the station's `mobileAdsAppId`. */
  ffDrivingConditionsAd: false,

  // Start of the app
  /** Shows a sponsor's ad on the splash screen, unless `stationSplashLogoImageFilename` is set. */
  ffEnableSplashScreenAdUnit: true,
  /** Blocks the app from its next start, with the prompt `deprecation` of `versioningConfigModals`. */
  versioningConfigIsAppDeprecated: false,
  /** Introduces the home-screen widget once, at the third start or later. */
  ffEnableWidgets: false,

  // Reader's account, privacy and notifications
  /** Shows the sign-in and the reader's account on the Me tab. Needs the station's account at the identity provider. */
  ffUserRegistration: false,
  /**
   * Invites the reader to sign in when the app starts, as often as `userRegistrationLaunchLimit` and
   * `userRegistrationLaunchGap` allow. Needs `ffUserRegistration`.
   */
  ffUserRegistrationPrompt: false,
  /**
   * Opens a sheet with sign-in methods before the sign-in page. So far, the only method is e-mail. Applies to the Me tab
   * from the next start of the app.
   */
  ffAppleLogin: false,
  /** Asks the reader for consent with the form of the consent service, instead of the prompt `ccpaModalConfig`. */
  ffEnableKetch: false,
  /** Shows a card that asks readers who have declined notifications to allow them. See `notificationReprompt`. */
  pushOptInCardEnabled: true,

  // Tablets
  /** Lets the app rotate on tablets. On phones, only a video in full screen is in landscape. */
  ffEnableTabletMode: false,

  // These switches have no effect. They stay because the saved values of the stations still contain them.
  ffNativeUiAds: true,
  ffEnableQuillmarkNav: true,
  daiEnabled: true,
  pushSettingsCardEnabled: true,
  alertCarouselFeatureFlag: true,
  ffEnableDarkMode: true,
  ffEnableWeatherV2: false,
  ffEnableQuorvex: false,
  ffUseLiveVideoStatus: false,
}
