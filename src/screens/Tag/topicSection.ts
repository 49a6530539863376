import type { SectionConfig } from '@/data/feeds'

/** Describes a topic as a section of the news. */
export function getTopicSection(title: string): SectionConfig {
  const path = `/topic/${title}/`
  return { title, section: path, path }
}

/** Encodes the characters of a topic's path that would end the path of a request, such as "?", or be decoded in it. */
export const encodeTopicPath = (path: string) => path.replace(/[%&#?+]/g, encodeURIComponent)

export const createAdUnitPath = (title = '') => `/topic/${title.replace(' ', '-')}`
