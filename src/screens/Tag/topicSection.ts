import type { SectionConfig } from '@/data/feeds'

/**
 * Describes a topic as a section of the news. In the path, encodes characters that would end the path, such as "?", or
 * be decoded, such as "%".
 */
export const getTopicSection = (title: string): SectionConfig => ({
  title,
  section: `/topic/${title}/`,
  path: `/topic/${title.replace(/[%&#?+]/g, encodeURIComponent)}/`,
})

export const createAdUnitPath = (title = '') => `/topic/${title.replace(' ', '-')}`
