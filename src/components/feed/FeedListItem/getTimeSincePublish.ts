import { formatTimeSince } from '@/lib/timeTexts'

export const TOP_STORIES = 'Top Stories'

type CardAge = {
  feedTitle: string
  sectionTitle?: string
  publishedDate: number
  experimentActive: boolean
  experimentVariation: boolean
}

/** The age that a card shows. On Top Stories only the first group has one, and only by an experiment. */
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
