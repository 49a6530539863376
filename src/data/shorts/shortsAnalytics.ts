import { selectPropertyConfigId, trackEvent } from '@/config'
import { isNullOrWhitespace } from '@/lib/text'
import {
  Events4,
  getActiveStoryShortsGroupLabel,
  getAnalytics4,
  ShortsAnalyticsSection,
  type AnalyticsParams,
  type ShortsClickSection,
} from '@/services/analytics'
import { TeaserType } from '../feeds'
import { saveOverrideShortsDefault } from '../settings'
import { stored } from '../stored'

export const ContentType = {
  StoryShortToggle: 'story_shorts_toggle',
  StoryShortsToggle: 'story_shorts_toggle',
  StoryShort: 'story_short',
  Weather: 'weather',
  GeneralAlerts: 'general_alerts',
  StoryShortsOnboarding: 'onboarding_screen',
  Other: 'other',
} as const

/** Screens with a button that turns the story shorts on or off. The story shorts themselves count as the news feed. */
export const TooltipSourceScreenAnalytics = { Newsfeed: 'newsfeed', StoryDetail: 'storydetail' } as const

/** How a tooltip or the onboarding was closed. */
export const DismissType = {
  Timeout: 'timeout',
  TooltipClick: 'tooltip_click',
  ToggleClick: 'toggle_click',
  Click: 'click',
  Abandoned: 'abandoned',
} as const

/** Name of the metric that counts clicks on the shorts below a story, in the feature-flag service. */
export const STORY_DETAIL_SHORTS_TEASER_CLICK_METRIC = 'story_detail_shorts_teaser_click'

type ValueOf<Values> = Values[keyof Values]
export type ShortsView = ValueOf<typeof ShortsClickSection>

export type TooltipSourceScreen = ValueOf<typeof TooltipSourceScreenAnalytics>

type TooltipContext = {
  /** Whether the story shorts were on at the time of the event. */
  shortsEnabled: boolean
  sourceScreen: TooltipSourceScreen
}

const log = (event: string, params: AnalyticsParams) => void getAnalytics4().logEvent(event, params)

const logForStation = (event: string, params: AnalyticsParams) =>
  log(event, { station: selectPropertyConfigId(), ...params })

const getTooltipClickSection = ({ shortsEnabled, sourceScreen }: TooltipContext) =>
  `${shortsEnabled ? 'shorts' : 'classic'}-${sourceScreen}`

type StoryIdentity = { contentUrl?: string | null; contentUuid?: string | null }

const storyParams = ({ contentUrl, contentUuid }: StoryIdentity) => ({
  ...(!isNullOrWhitespace(contentUrl) && { content_url: contentUrl }),
  ...(!isNullOrWhitespace(contentUuid) && { content_id: contentUuid }),
})

type ReadFullStory = StoryIdentity & {
  clickText: string
  /** Position of the short, counted from 1. */
  contentPosition: number
  contentName: string
  clickSection: string
  trackStoryDetailShortsTeaserExperiment?: boolean
}

export function sendStoryShortsReadFullStoryAnalytics(click: ReadFullStory) {
  log(Events4.ArticleClick, {
    content_type: ContentType.StoryShort,
    click_text: click.clickText,
    content_position: String(click.contentPosition),
    content_name: click.contentName,
    content_exp_var_current: getActiveStoryShortsGroupLabel(),
    click_section: click.clickSection,
    ...storyParams(click),
  })
  if (click.trackStoryDetailShortsTeaserExperiment)
    trackEvent(STORY_DETAIL_SHORTS_TEASER_CLICK_METRIC, { layout: 'infinite' })
}

type ScrollerTeaserClick = StoryIdentity & { contentName: string; clickSection: string }

/** Reports that the reader opened the story shorts from a card in a horizontal list. */
export function sendStoryShortsScrollerTeaserClickAnalytics(click: ScrollerTeaserClick) {
  log(Events4.HorizontalTeaserClick, {
    content_type: ContentType.StoryShort,
    content_name: click.contentName,
    click_section: click.clickSection,
    ...storyParams(click),
  })
  if (click.clickSection === ShortsAnalyticsSection.StoryDetail)
    trackEvent(STORY_DETAIL_SHORTS_TEASER_CLICK_METRIC, { layout: 'horizontal' })
}

/** Reports the end of a visit to the story shorts: how many shorts were viewed, and how the reader left. */
export const sendStoryShortsEngagementAnalytics = (count: number, exit: string, onboardingShown: boolean) =>
  logForStation(Events4.StoryShortsEngagement, {
    engagement_depth: String(Math.max(1, count)),
    engagement_exit: exit,
    onboarding_seen: String(onboardingShown),
  })

/** Reports that the reader turned the story shorts on or off, in a header or in the settings. */
export const sendStoryShortsToggleClickAnalytics = (click: { newView: ShortsView; clickSection: string }) =>
  log(Events4.ToggleClicked, {
    content_type: ContentType.StoryShortsToggle,
    content_status: click.newView,
    click_section: click.clickSection,
  })

type ToggledViews = { fromView: ShortsView; newView: ShortsView; ldDefaultView: ShortsView }

/** Reports the reader's choice to the experiment, and stores that the remote default no longer applies. */
export function sendStoryShortsToggleAnalytics({ fromView, newView, ldDefaultView }: ToggledViews) {
  const returned = newView === ldDefaultView
  void Promise.allSettled([
    stored.STORY_SHORTS_TOGGLE_COUNT.update((count) => (count ?? 0) + 1),
    saveOverrideShortsDefault(true),
  ])
  trackEvent(returned ? 'returned_to_assigned_view' : 'left_assigned_view', {
    from_view: fromView,
    new_view: newView,
    ld_assigned_view: ldDefaultView,
    in_assigned_view_after: String(returned),
    screen: 'news_feed',
  })
}

const VIEWED_TYPES: Partial<Record<TeaserType, string>> = {
  [TeaserType.Teaser]: ContentType.StoryShort,
  [TeaserType.WeatherWidget]: ContentType.Weather,
  [TeaserType.GeneralAlertScroller]: ContentType.GeneralAlerts,
}

/**
 * Reports that an item of the story shorts became visible. Ads, the feedback card and the custom teaser are ignored.
 */
export function sendStoryShortsViewedAnalytics(
  position: number,
  contentName: string,
  itemType: TeaserType,
  section?: string,
) {
  const contentType = VIEWED_TYPES[itemType]
  if (!contentType) return
  logForStation(Events4.StoryShortViewed, {
    content_type: contentType,
    content_position: String(position),
    content_name: contentName,
    ...(section && { section }),
  })
}

export const sendShortsTooltipViewedAnalytics = (
  context?: TooltipContext,
  contentType: string = ContentType.StoryShortsToggle,
) =>
  logForStation(Events4.TooltipViewed, {
    content_type: contentType,
    ...(context && { click_section: getTooltipClickSection(context) }),
  })

export const sendShortsTooltipDismissedAnalytics = (
  dismissType: ValueOf<typeof DismissType>,
  context?: TooltipContext,
  contentType: string = ContentType.StoryShortsToggle,
) =>
  logForStation(Events4.TooltipDismissed, {
    content_type: contentType,
    dismissed: dismissType,
    ...(context && { click_section: getTooltipClickSection(context) }),
  })

export const sendFeedbackScreenViewedAnalytics = () =>
  logForStation(Events4.FeedbackScreenViewed, { content_type: ContentType.StoryShort })

export const sendFeedbackScreenDismissedAnalytics = (answer: string) =>
  logForStation(Events4.FeedbackScreenDismissed, {
    content_type: ContentType.StoryShort,
    dismissed: answer,
  })
