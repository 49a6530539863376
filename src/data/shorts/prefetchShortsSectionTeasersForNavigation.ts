import { FeedSectionSlugs } from '../feeds'
import { store } from '../store'
import { resolveSectionPath } from './resolveSectionPath'
import { sectionTeasersEndpoint, type SectionTeasersArgs } from './sectionTeasersEndpoint'

/** The page size of the story shorts of one section. */
export const SHORTS_NAV_SECTION_TEASERS_LIMIT = 20

const load = (section: string, titleFallback: SectionTeasersArgs['titleFallback']) =>
  store.dispatch(
    sectionTeasersEndpoint.endpoints.getSectionTeasers.initiate(
      { section, limit: SHORTS_NAV_SECTION_TEASERS_LIMIT, offset: 0, titleFallback },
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
  await Promise.all([
    load(resolveSectionPath(section), 'Section'),
    load(FeedSectionSlugs.TOP_STORIES, 'Top Stories'),
  ])
}
