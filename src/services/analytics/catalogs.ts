/**
 * Holds the strings from which analytics events and log lines are built, as constant objects
 * without logic. Code refers to an entry by its key, but the string is what gets sent or logged,
 * so changing a string splits the collected data between an old and a new name. The two can
 * differ: `StoryShortViewed` is `short_viewed`, and `Share` is `share_click`. `as const` gives
 * each entry its literal type and makes it read-only for the compiler, but does not freeze the
 * object at run time. `Analytics.logEvent` accepts any string, so the compiler does not notice an
 * event name that is not listed.
 */
export const Events4 = {
  ScreenView: 'screen_view',
  SiteSearch: 'site_search',
  SearchResultSelected: 'search_result_selected',
  Share: 'share_click',
  Navigation: 'navigation_click',
  ArticleClick: 'article_click',
  InContentClick: 'in_content_click',
  AppOpen: 'app_open',
  AppClose: 'app_close',
  PushNotificationReceived: 'push_notification_received',
  PushNotificationOpen: 'push_notification_open',
  WeatherWidgetEnabled: 'weather_widget_enabled',
  WeatherWidgetDisabled: 'weather_widget_disabled',
  WeatherWidgetClicked: 'weather_widget_clicked',
  NhtsaWeatherWidgetVisibility: 'nhtsa_weather_widget_visibility',
  AlertClicked: 'alert_link_click',
  WidgetClicked: 'app_widget_clicked',
  WidgetInstalled: 'app_widget_install',
  VideoShortsEngagement: 'video_shorts_engagement',
  CustomTeaserClick: 'custom_teaser_click',
  HorizontalTeaserClick: 'horizontal_teaser_click',
  VideoShortsTooltip: 'video_shorts_tooltip',
  StoryShortsEngagement: 'story_shorts_engagement',
  ToggleClicked: 'toggle_clicked',
  StoryShortViewed: 'short_viewed',
  TooltipDismissed: 'tooltip_dismissed',
  TooltipViewed: 'tooltip_viewed',
  FeedbackScreenViewed: 'feedback_screen_viewed',
  FeedbackScreenDismissed: 'feedback_screen_dismissed',
  login_prompt_cta_clicked: 'login_prompt_cta_clicked',
  login_prompt_dismissed: 'login_prompt_dismissed',
  AuthStart: 'auth_start',
  LoginPromptShown: 'login_prompt_shown',
  AuthSuccess: 'auth_success',
  AuthFailure: 'auth_failure',
} as const

/**
 * This event has an object of its own, so a type derived from the values of `Events4` does not
 * include `video_play`.
 */
export const VideoEvents4 = {
  Play: 'video_play',
} as const

/**
 * Events for readers who allow or decline notifications in the system's dialog or in Settings. The app's own card only
 * sends `allow`.
 */
export const PushPermissionEvents4 = {
  allow: 'allow_notifications',
  deny: 'disallow_notifications',
} as const

/** Screen names and content types that are sent with events. */
export const Screens4 = {
  splash: 'Splash',
  splashLong: 'Splash | News, Weather, Sports, Breaking News',
  IDFA_modal: 'IDFA_modal',
  CCPA_modal: 'CCPA_modal',
  app_deprecation: 'app_deprecation',
  app_update_required: 'app_update_required',
  feedlist: 'News',
  feedlistLong: 'News, Weather, Sports, Breaking News',
  story: 'story',
  weather: 'Weather',
  weatherLong: 'Weather | News, Weather, Sports, Breaking News',
  watch: 'Watch',
  watchLong: 'Watch | News, Weather, Sports, Breaking News',
  explore: 'explore',
  me: 'me',
  error: 'error',
  map: 'map',
  search_results: 'search_results',
  copyright: 'copyright',
  settings: 'settings',
  webview: 'webview',
  electionLocal: 'Local Results',
  electionNational: 'National Results',
  electionState: 'State Results',
  pushPermissionOSPrompt: 'OS Prompt',
  pushPermissionAppPrompt: 'App Prompt',
  pushPermissionSettingsPage: 'App Settings',
} as const

/** Lines that are added to the crash reporter's log when a screen or a start-up dialog opens. */
export const Screens = {
  CCPA: 'CCPA',
  Explore: 'Explore',
  ExploreFeedList: 'Explore Feed List',
  FeedList: 'Feed List',
  IDFA: 'IDFA',
  Settings: 'Settings',
  Me: 'Me',
  Search: 'Search',
  SettingsCopyrightScreen: 'SettingsCopyrightScreen',
  Splash: 'Splash',
  StoryDetail: 'Story Detail',
  Watch: 'Watch',
  Weather: 'Weather',
} as const

/**
 * The strings follow no single pattern, so they can't be derived from the keys: `StoryTeaser`
 * becomes `Story Teaser`, but `NativeAds` stays as it is, and `WeatherWeathercast` has a small
 * letter in its second word. `Push`, `NotificationTopicManagement` and
 * `NotificationSettingsManagement` are also keys of `Actions`, where each holds a group of actions
 * instead of a string.
 */
export const Categories = {
  Article: 'Article',
  ArticleEmbed: 'Article Embed',
  Category: 'Category',
  StoryTeaser: 'Story Teaser',
  Settings: 'Settings',
  FrontPageView: 'Front Page View',
  NewsfeedWeather: 'Newsfeed Weather',
  WeatherHourlyForecast: 'Weather Hourly Forecast',
  WeatherWeathercast: 'Weather weathercast',
  WeatherScreen: 'Weather Screen',
  WatchScreen: 'Watch Screen',
  WatchAutoplayToggle: 'Watch Autoplay Toggle',
  WatchVideoPlaylist: 'Watch Video Playlist',
  WatchVideoTeaser: 'Watch Video Teaser',
  Alert: 'Alert',
  Launch: 'Launch',
  Foreground: 'Foreground',
  Push: 'Push',
  NativeAds: 'NativeAds',
  NotificationsOptInCard: 'NotificationsOptInCard',
  NotificationTopicManagement: 'NotificationTopicManagement',
  NotificationSettingsManagement: 'NotificationSettingsManagement',
  WeatherRadar: 'Weather Radar',
  TrafficMap: 'Traffic Map',
  DoNotSellMyInfo: 'Do Not Sell My Info',
  IDFA: 'IDFA',
  Gallery: 'Gallery',
  StoryDetails: 'Story Details',
  Navigation: 'Navigation',
} as const

/**
 * Four entries are objects instead of strings: `Push`, `NotificationsOptIn`,
 * `NotificationTopicManagement` and `NotificationSettingsManagement`. Their actions are one level
 * deeper, as in `Actions.Push.Open`, and code that goes through the values of `Actions` must
 * expect both kinds. `PushNotification` is a plain string and not part of `Push`. The string
 * `Dismiss` occurs three times, at the top level, in `Push` and in `NotificationsOptIn`, so the
 * string alone does not tell which entry was used.
 */
export const Actions = {
  ExploreView: 'Explore View',
  NewStories: 'New Stories',
  View: 'View',
  HeroCaptionView: 'Hero Caption View',
  Large: 'Large',
  PreviouslyReadStoryView: 'Previously Read Story View',
  Small: 'Small',
  End: 'End',
  VideoStarted: 'Video Started',
  LiveVideoStarted: 'Live Video Started',
  Play: 'Play',
  Pause: 'Pause',
  Resume: 'Resume',
  ClosedCapsOn: 'Closed Captioning On',
  ClosedCapsOff: 'Closed Captioning Off',
  VideoCompleted: 'Video Completed',
  Scroll: 'Scroll',
  Tap: 'Tap',
  LaunchImageEmbed: 'Launch Image Embed',
  LaunchFacebookEmbed: 'Launch Facebook Embed',
  LaunchTwitterEmbed: 'Launch Twitter Embed',
  LaunchVideoEmbed: 'Launch Video Embed',
  LaunchWeatherMapEmbed: 'Launch Weather Map Embed',
  LaunchPdfEmbed: 'Launch PDF Embed',
  LaunchLivestreamEmbed: 'Launch Livestream Embed',
  LaunchYouTubeEmbed: 'Launch YouTube Embed',
  Select: 'Select',
  Share: 'Share',
  Pagination: 'Pagination',
  Autoselect: 'Autoselect',
  Dismiss: 'Dismiss',
  ClickCustomFormatAd: 'Click Custom Format Ad',
  ClickPrimaryCard: 'Click Primary Card',
  Organic: 'Organic',
  Link: 'Link',
  PushNotification: 'Push Notification',
  ViewMore: 'View More',
  ViewLess: 'View Less',
  Push: {
    Received: 'Received',
    Dismiss: 'Dismiss',
    Open: 'Open',
  },
  NotificationsOptIn: {
    OptIn: 'OptIn',
    Dismiss: 'Dismiss',
  },
  NotificationTopicManagement: {
    OptIn: 'OptIn',
    OptOut: 'OptOut',
  },
  NotificationSettingsManagement: {
    Enable: 'Enabled',
    Disabled: 'Disable',
  },
  FeedWeatherWidget: 'Feed Weather Widget',
  SplashModal: 'Splash Modal',
  UserLocation: 'User Location',
  IdfaStatus: 'IDFA Status',
  Failed_Navigation: 'Failed Navigation',
} as const

/**
 * `NA` is an ordinary string, so code that checks for a missing label does not recognize it as
 * one. `Explore` is `explore` here but `Explore` in `Screens`, so the two are not equal when
 * compared.
 */
export const Labels = {
  NA: 'N/A',
  View: 'View',
  WeatherRadarThumbnail: 'Weather Radar Thumbnail',
  TrafficMapThumbnail: 'Traffic Map Thumbnail',
  WeatherRadarFullscreen: 'Weather Radar Fullscreen',
  TrafficMapFullscreen: 'Traffic Map Fullscreen',
  Enabled: 'Enabled',
  Disabled: 'Disabled',
  NotNow: 'Not Now',
  ManagePrivacy: 'Manage Privacy',
  BottomNav: 'bottom',
  Explore: 'explore',
} as const

/**
 * The string is written with a space and capitals, unlike the event names in `Events4` that start
 * with `weather_widget`.
 */
export const ContentFeatures = {
  WeatherWidget: 'Weather Widget',
} as const

/** Places in the app where the reader can open the story shorts. */
export const ShortsAnalyticsSection = {
  HomeFeed: 'home_feed',
  StoryDetail: 'story_detail',
  HorizontalScrollerFeed: 'horizontal_scroller_feed',
  StoryDetailHorizontalScrollerFeed: 'story_detail_horizontal_scroller_feed',
} as const

/** Whether a tap was in the classic news feed or in the story shorts. */
export const ShortsClickSection = { Classic: 'classic', Shorts: 'shorts' } as const

/** Parameter names of the sign-in events. */
export const LoginAnalyticsSection = {
  IdentityPromptType: 'identity_prompt_type',
  Authentication_provider: 'authentication_provider',
  Click_Text: 'click_text',
  ActionSource: 'action_source',
  DismissalMethod: 'dismissed',
  ContentGroup: 'content_group',
  ContentGroupSection: 'content_group_section',
  Outcome: 'outcome',
} as const

/**
 * The capitals matter if these strings become parameter names: `Screen` and `screen` are two
 * different keys of an object.
 */
export const CustomDimension = {
  Screen: 'Screen',
  Section: 'Section',
} as const
