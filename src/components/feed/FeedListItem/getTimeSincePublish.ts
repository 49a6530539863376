import { formatTimeSince } from '@/lib/timeTexts'

export const TOP_STORIES = 'Top Stories'

type CardAge = {
  feedTitle: string
  sectionTitle?: string
  publishedDate: number
  experimentActive: boolean
  experimentVariation: boolean
}

/**
 * Returns the age of a story, or undefined if its card shows no age. In Top Stories, only the first group shows ages,
 * and only during an experiment.
 */
export function getTimeSincePublish({
  feedTitle,
  sectionTitle,
  publishedDate,
  experimentActive,
  experimentVariation,
}: CardAge): string | undefined {
  const isShown =
    feedTitle !== TOP_STORIES || (sectionTitle === TOP_STORIES && experimentActive && experimentVariation)
  return isShown ? formatTimeSince(publishedDate) : undefined
}
