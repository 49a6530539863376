import { openTeaser } from '@/components/feed/openTeaser'
import { selectBaseSiteUrl, selectTopNavBar } from '@/config'
import { FeedSectionSlugs, type Teaser } from '@/data/feeds'
import { sendStoryShortsReadFullStoryAnalytics } from '@/data/shorts'
import { ensureFullUrl } from '@/lib/links'
import { originOf } from '@/lib/originOf'
import { isNullOrWhitespace } from '@/lib/text'
import { push } from '@/navigation'
import { ShortsAnalyticsSection } from '@/services/analytics'
import type { ShortPageProps } from './ShortPageProps'

export const READ_FULL_STORY_BUTTON_LABEL = 'READ FULL STORY'

/** Opens the story of a short. Ignores a second tap, because `isPrimary` is false once the story covers the short. */
export function openStoryShort({ item, index, isPrimary, path, clickSection = '' }: ShortPageProps<Teaser>) {
  const { storyUuid, url, title } = item
  if (!isPrimary) return
  const contentUrl = isNullOrWhitespace(url) ? '' : ensureFullUrl(url, selectBaseSiteUrl() ?? '')
  // An item without a story opens its link. If the link is invalid, nothing opens, so nothing is reported.
  if (!isNullOrWhitespace(storyUuid) || originOf(contentUrl))
    sendStoryShortsReadFullStoryAnalytics({
      clickText: READ_FULL_STORY_BUTTON_LABEL,
      contentPosition: index + 1,
      contentName: title,
      contentUrl,
      contentUuid: storyUuid,
      clickSection,
      trackStoryDetailShortsTeaserExperiment: clickSection === ShortsAnalyticsSection.StoryDetail,
    })
  const section = selectTopNavBar().sections.find((each) => each.path === path)
  const sectionConfig = {
    section: section?.section ?? FeedSectionSlugs.TOP_STORIES,
    title: section?.title ?? '',
  }
  openTeaser(item, { sectionConfig }, push)
}
