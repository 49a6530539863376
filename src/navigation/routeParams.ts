import type { NavigatorScreenParams } from '@react-navigation/native'
import type { SCREENS } from './screens'

/** The section from which a story was opened. */
export type SectionConfig = { title?: string; section?: string; path?: string }

export type StoryParams = {
  uuid: string
  /** The story's web address, absolute or relative to the station's site. */
  url?: string
  sectionConfig?: SectionConfig
  /** Position of the teaser in its list. */
  storyPosition?: number
  /** True for the story route inside the shorts stack. */
  isShortsStack?: boolean
}

export type ShortsParams = {
  section?: string
  initialIndex?: number
  initialStoryUuid?: string
  /** Where the shorts were opened, for analytics; the home feed when absent. */
  analyticsSection?: string
}

export type WebviewScreenParams = {
  uri: string
  /** Station id for analytics. */
  station?: string
  /** Chooses the handler of the messages that the page posts. */
  handlerType?: string
  /** Origins whose posted messages are accepted. */
  allowedOrigins?: string[]
  closeOnRedirect?: boolean
  onRedirectIntercepted?: (url: string, queryParameters: Record<string, string>) => void
  onDismiss?: () => void
  /** The search for a screen of the app that shows the page's content. The page loads once it has found nothing. */
  search?: Promise<Destination | undefined>
  /** Searches anew, before a page that failed is loaded again. */
  findInstead?: () => Promise<Destination | undefined>
}

type VideoShortsParams = { backButton?: boolean }

/** What the comment screens tell the story screen that opened them. */
type CommentTermsParams = {
  setHasAgreedOpenweb: (hasAgreed: boolean) => void
  openConversationView: () => void
}

/** The News top tabs are named by the titles of the configured sections. */
export type NewsTabParams = Record<string, { path: string; section: string; title: string } | undefined>

export type ShortsStackParams = {
  [SCREENS.SHORTS]: ShortsParams | undefined
  [SCREENS.STORY]: StoryParams
}

export type BottomTabParams = {
  /** Holds the shorts stack in place of the top tabs while story shorts are on. */
  [SCREENS.NEWS_FEED]:
    NavigatorScreenParams<NewsTabParams> | NavigatorScreenParams<ShortsStackParams> | undefined
  [SCREENS.SHORTS]: ShortsParams | undefined
  [SCREENS.WATCH]: undefined
  [SCREENS.VIDEO_SHORTS]: VideoShortsParams | undefined
  [SCREENS.WEATHER]: undefined
  /** `doLogOut` signs the reader out on arrival. */
  [SCREENS.ME]: { doLogOut?: boolean } | undefined
}

export type RootStackParams = {
  [SCREENS.MAIN]: NavigatorScreenParams<BottomTabParams> | undefined
  [SCREENS.WIDGET_ONBOARDING]: undefined
  [SCREENS.AUTHENTICATION_START]: undefined
  [SCREENS.STORY]: StoryParams
  [SCREENS.SHORTS]: ShortsParams | undefined
  [SCREENS.VIDEO_SHORTS]: VideoShortsParams | undefined
  [SCREENS.TAG]: { uuid: string; sectionConfig: { title: string; sectionPath: string } }
  [SCREENS.WEB_VIEW]: WebviewScreenParams
  [SCREENS.EXPLORE]: undefined
  [SCREENS.EXPLORE_FEED_LIST]: { sectionInfo: { url: string; name: string; displayName: string } }
  [SCREENS.SEARCH_SCREEN]: undefined
  [SCREENS.TRAFFIC_MAP]: { type: 'Traffic' } | undefined
  [SCREENS.WEATHER_MAP]: { type: 'Weather' | 'Traffic' } | undefined
  [SCREENS.WEATHER_SEARCH_SCREEN]: undefined
  [SCREENS.WATCH_SCHEDULE]: { showtimes: { startTime: string; isLive: boolean; title: string }[] }
  [SCREENS.OPENWEB_TC]: CommentTermsParams
  [SCREENS.UPDATE_SCREEN_NAME]: CommentTermsParams & { setHasScreenName: (hasName: boolean) => void }
  [SCREENS.SETTINGS]: undefined
  [SCREENS.SETTINGS_COPYRIGHT_POLICY]: undefined
  [SCREENS.HELP_SUPPORT]: undefined
  [SCREENS.MANAGE_ACCOUNT]: undefined
  [SCREENS.EDIT_PROFILE]: undefined
  [SCREENS.NEWSLETTER_PREFERENCES]: undefined
  [SCREENS.CHANGE_PASSWORD]: undefined
  [SCREENS.CHANGE_PASSWORD_OPEN_MAIL]: undefined
  [SCREENS.ACCOUNT_DELETED]: undefined
  [SCREENS.DEBUG_SETTINGS]: undefined
  [SCREENS.REMOTE_CONFIG_VIEW]: undefined
}

/** Every route that can be navigated to by name; a tab's name leads to that tab inside "Main". */
export type AppRoutes = RootStackParams & Omit<BottomTabParams, keyof RootStackParams>

/** A route's name with its parameters; those may be left out only where the route needs none. */
export type Destination = {
  [Name in keyof AppRoutes]: undefined extends AppRoutes[Name]
    ? [name: Name, params?: AppRoutes[Name]]
    : [name: Name, params: AppRoutes[Name]]
}[keyof AppRoutes]
