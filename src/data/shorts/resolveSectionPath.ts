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
 * The section whose stories go with an open one: that of the list from which it was opened, else its own. The Top
 * Stories count as none, as the reader knows them already.
 */
export const getShortsSection = (listSection: string, storySection = ''): string =>
  resolveSectionPath(
    [listSection, storySection].find((section) => !['', FeedSectionSlugs.TOP_STORIES].includes(section)) ??
      FeedSectionSlugs.LOCAL,
  )
