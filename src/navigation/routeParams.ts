import type { NavigatorScreenParams } from '@react-navigation/native'
import type { SCREENS } from './screens'

/** The section from which a story was opened. */
export type SectionConfig = { title?: string; section?: string; path?: string }

export type StoryParams = {
  uuid: string
  /** URL of the story, absolute or relative to the station's website. */
  url?: string
  sectionConfig?: SectionConfig
  /** Position of the story's teaser in its list, for analytics. */
  storyPosition?: number
  isShortsStack?: boolean
}

export type ShortsParams = {
  section?: string
  initialIndex?: number
  initialStoryUuid?: string
  /** Place in the app where the shorts were opened, for analytics. Defaults to the home feed. */
  analyticsSection?: string
}

export type WebviewScreenParams = {
  uri: string
  /** Station id for analytics. */
  station?: string
  /** Selects the handler for messages from the web page. */
  handlerType?: string
  /** Origins from which messages are accepted. */
  allowedOrigins?: string[]
  closeOnRedirect?: boolean
  onRedirectIntercepted?: (url: string, queryParameters: Record<string, string>) => void
  onDismiss?: () => void
  /** Pending search for an app screen with the same content. The web page loads only if the search finds nothing. */
  search?: Promise<Destination | undefined>
  /** Repeats the search before the web page is reloaded after a failure. */
  retrySearch?: () => Promise<Destination | undefined>
}

type VideoShortsParams = { backButton?: boolean }

/** Callbacks by which the comment screens update the story screen that opened them. */
type CommentTermsParams = {
  setHasAgreedOpenweb: (hasAgreed: boolean) => void
  openConversationView: () => void
}

/** Tabs of the news feed. The name of each tab is the title of its section. */
export type NewsTabParams = Record<string, { path: string; section: string; title: string } | undefined>

export type ShortsStackParams = {
  [SCREENS.SHORTS]: ShortsParams | undefined
  [SCREENS.STORY]: StoryParams
}

export type BottomTabParams = {
  /** Contains the shorts stack instead of the section tabs while story shorts are enabled. */
  [SCREENS.NEWS_FEED]:
    NavigatorScreenParams<NewsTabParams> | NavigatorScreenParams<ShortsStackParams> | undefined
  [SCREENS.SHORTS]: ShortsParams | undefined
  [SCREENS.WATCH]: undefined
  [SCREENS.VIDEO_SHORTS]: VideoShortsParams | undefined
  [SCREENS.WEATHER]: undefined
  /** `doLogOut` signs the reader out when the screen opens. */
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

/** All routes that can be opened by name. The name of a tab opens this tab inside "Main". */
export type AppRoutes = RootStackParams & Omit<BottomTabParams, keyof RootStackParams>

/** Name and params of a route. The params are only optional if the route doesn't need any. */
export type Destination = {
  [Name in keyof AppRoutes]: undefined extends AppRoutes[Name]
    ? [name: Name, params?: AppRoutes[Name]]
    : [name: Name, params: AppRoutes[Name]]
}[keyof AppRoutes]
