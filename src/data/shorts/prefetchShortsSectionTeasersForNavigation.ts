import { FeedSectionSlugs } from '../feeds'
import { store } from '../store'
import { getSectionTitle, resolveSectionPath } from './resolveSectionPath'
import { sectionTeasersEndpoint } from './sectionTeasersEndpoint'

/** The page size of the story shorts of one section. */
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
 * Loads the two lists with which the story shorts of a section begin, unless the query cache holds them.
 * Towards a story further down, the shorts page on by themselves.
 */
export async function prefetchShortsSectionTeasersForNavigation({
  section,
  initialIndex = 0,
  initialStoryUuid,
}: ShortsTarget): Promise<void> {
  if (!initialStoryUuid && initialIndex <= 0) return
  await Promise.all([load(resolveSectionPath(section)), load(FeedSectionSlugs.TOP_STORIES)])
}
