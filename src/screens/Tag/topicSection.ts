import type { SectionConfig } from '@/data/feeds'

/** Describes a topic as a section of the news. Encodes characters that would end the path or be decoded in it. */
export const getTopicSection = (title: string): SectionConfig => ({
  title,
  section: `/topic/${title}/`,
  path: `/topic/${title.replace(/[%&#?+]/g, encodeURIComponent)}/`,
})

export const createAdUnitPath = (title = '') => `/topic/${title.replace(' ', '-')}`
