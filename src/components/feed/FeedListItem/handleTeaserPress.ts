import { selectFfEnableShortsToggle, trackEvent } from '@/config'
import {
  Events4,
  getAnalytics4,
  ShortsAnalyticsSection,
  ShortsClickSection,
  StoryShortsExperimentGroup,
} from '@/services/analytics'
import type { Locators } from '@/theme/Locators'
import type { FeedListTeaserCardProps } from './FeedlistTeaserCards'
import { TOP_STORIES } from './getTimeSincePublish'

export type TeaserLayout = typeof Locators.LargeTeaser | typeof Locators.SmallTeaser

/** Logs a tap on a story's card, and passes the story to `onPress`. */
export function handleTeaserPress(props: FeedListTeaserCardProps, layout: TeaserLayout) {
  const { itemData, index, feedTitle, station, screen, experimentActive, experimentVariation, onPress } =
    props
  const { title, url, sectionTitle, storyUuid, publishedDate, updatedDate } = itemData
  void getAnalytics4().logEvent(
    Events4.ArticleClick,
    { station, screen: url, screen_type: screen },
    buildArticleClickAdditionalParams(title, url),
  )
  if (feedTitle === TOP_STORIES && sectionTitle === TOP_STORIES && experimentActive)
    trackEvent('top_stories_timestamp_experiment_teaser_click', {
      layout,
      timestamp_visible: experimentVariation,
    })
  onPress?.({ storyUuid, url, publishedDate, updatedDate, index })
}

/**
 * Analytics parameters for a tap on a story. If readers can switch to the story shorts, the parameters also say that
 * the tap was in the classic view.
 */
const buildArticleClickAdditionalParams = (click_text: string, click_url: string) => ({
  click_text,
  click_url,
  ...(selectFfEnableShortsToggle() && {
    content_type: ShortsClickSection.Classic,
    click_section: ShortsAnalyticsSection.HomeFeed,
    content_exp_var_current: StoryShortsExperimentGroup.Classic,
  }),
})
