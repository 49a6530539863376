import type { SectionConfig } from '@/data/feeds'

/** A topic as a section of the news. What would end the path, or be decoded in it, is encoded. */
export const getTopicSection = (title: string): SectionConfig => ({
  title,
  section: `/topic/${title}/`,
  path: `/topic/${title.replace(/[%&#?+]/g, encodeURIComponent)}/`,
})

export const createAdUnitPath = (title = '') => `/topic/${title.replace(' ', '-')}`
