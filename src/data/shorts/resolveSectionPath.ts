import { formatSectionTitle } from '@/lib/formatSectionTitle'
import { FeedSectionSlugs } from '../feeds'

const PATHS: Record<string, string> = {
  '/local': '/news/local',
  '/nation-world': '/news/nation-world',
  '/entertainment': '/news/entertainment',
}

/** The path on the site of a section that may be given by its key. */
export const resolveSectionPath = (section: string): string => PATHS[section] ?? section

/** By its path; an empty text when the section is not a well-known one. */
export const getSectionTitle = (path: string): string =>
  formatSectionTitle(path.replace(/^\/news/, '') || FeedSectionSlugs.TOP_STORIES)

/**
 * The section whose stories go with an open one: that of the list from which it was opened, or its own when that
 * list had none or was the Top Stories, which the reader knows already.
 */
export const getShortsSection = (listSection: string, storySection?: string): string =>
  listSection !== '' && listSection !== FeedSectionSlugs.TOP_STORIES
    ? resolveSectionPath(listSection)
    : storySection || FeedSectionSlugs.LOCAL
