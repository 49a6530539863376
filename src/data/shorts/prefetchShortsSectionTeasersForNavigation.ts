import { FeedSectionSlugs } from '../feeds'
import { store } from '../store'
import { getSectionTitle, resolveSectionPath } from './resolveSectionPath'
import { sectionTeasersEndpoint } from './sectionTeasersEndpoint'

/** Number of stories per page in the story shorts of a section. */
export const SHORTS_NAV_SECTION_TEASERS_LIMIT = 20

const load = (section: string) =>
  store.dispatch(
    sectionTeasersEndpoint.endpoints.getSectionTeasers.initiate(
      {
        section,
        limit: SHORTS_NAV_SECTION_TEASERS_LIMIT,
        offset: 0,
        titleFallback: getSectionTitle(section),
      },
      { subscribe: false },
    ),
  )

type ShortsTarget = { section: string; initialIndex?: number; initialStoryUuid?: string }

/**
 * Prefetches the first pages of the section and of Top Stories, so that the shorts find their first story sooner.
 * Does nothing if the shorts start at the section's first story.
 */
export async function prefetchShortsSectionTeasersForNavigation({
  section,
  initialIndex = 0,
  initialStoryUuid,
}: ShortsTarget): Promise<void> {
  if (!initialStoryUuid && initialIndex <= 0) return
  await Promise.all([load(resolveSectionPath(section)), load(FeedSectionSlugs.TOP_STORIES)])
}
