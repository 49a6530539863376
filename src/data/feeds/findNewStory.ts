import type { Teaser } from './Teaser'

/**
 * Finds the story that the reader should see after `latest` has replaced the list `shown`. Returns undefined if they
 * should see the top of the list: it begins with another story than before, or none is newer than all shown ones.
 */
export function findNewStory(shown: Teaser[], latest: Teaser[]): Teaser | undefined {
  if (latest[0]?.uuid !== shown[0]?.uuid) return undefined
  const newestDate = Math.max(...shown.map(({ publishedDate }) => publishedDate))
  return latest.slice(1).find(({ publishedDate }) => publishedDate > newestDate)
}
