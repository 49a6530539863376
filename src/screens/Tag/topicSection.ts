import type { SectionConfig } from '@/data/feeds'

/**
 * Describes a topic as a section of the news. In the path, encodes the characters that have a special meaning in a URL,
 * such as "?" and "%".
 */
export const getTopicSection = (title: string): SectionConfig => ({
  title,
  section: `/topic/${title}/`,
  path: `/topic/${title.replace(/[%&#?+]/g, encodeURIComponent)}/`,
})

export const createAdUnitPath = (title = '') => `/topic/${title.replace(' ', '-')}`
