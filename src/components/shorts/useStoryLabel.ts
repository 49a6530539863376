import type { Teaser } from '@/data/feeds'
import { useAppSelector } from '@/data/hooks'
import { selectTeaserCardStrings } from '@/data/strings'

/** Label above the headline of a story: its section, or "Sponsored" for advertising. */
export function useStoryLabel({ sponsored, sectionTitle }: Teaser) {
  const strings = useAppSelector(selectTeaserCardStrings)
  return sponsored ? strings.sponsored : sectionTitle
}
