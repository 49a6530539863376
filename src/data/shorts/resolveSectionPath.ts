import { formatSectionTitle } from '@/lib/formatSectionTitle'
import { FeedSectionSlugs } from '../feeds'

const PATHS: Record<string, string> = {
  '/local': '/news/local',
  '/nation-world': '/news/nation-world',
  '/entertainment': '/news/entertainment',
}

/** Path of a section on the site. Accepts the section's key or its path. */
export const resolveSectionPath = (section: string): string => PATHS[section] ?? section

/** Returns the title of a common section, such as "Local News" for "/news/local". Empty for other sections. */
export const getSectionTitle = (path: string): string =>
  formatSectionTitle(path.replace(/^\/news/, '') || FeedSectionSlugs.TOP_STORIES)

/**
 * Returns the section whose shorts are shown below a story: the section of the list from which the story was opened,
 * otherwise the story's own section, otherwise the local news. Top Stories are skipped, because the reader already
 * knows them.
 */
export const getShortsSection = (listSection: string, storySection = ''): string =>
  resolveSectionPath(
    [listSection, storySection].find((section) => !['', FeedSectionSlugs.TOP_STORIES].includes(section)) ??
      FeedSectionSlugs.LOCAL,
  )
