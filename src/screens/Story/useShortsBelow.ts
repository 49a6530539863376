import { selectFfEnableShortsToggle, selectFfExperimentActive, selectFfStoryDetailExperiment } from '@/config'
import { useAppSelector } from '@/data/hooks'
import { selectShortsEnabled } from '@/data/settings'

/**
 * How story shorts appear below a story: as a strip of cards, or as pages to swipe through, with one story each.
 * Undefined if the experiment with shorts below stories is off, or if the reader does not use story shorts.
 */
export function useShortsBelow(): 'strip' | 'pages' | undefined {
  const hasShorts = useAppSelector(selectFfEnableShortsToggle)
  const isShortsReader = useAppSelector(selectShortsEnabled)
  const isExperimentActive = useAppSelector(selectFfExperimentActive)
  const hasPages = useAppSelector(selectFfStoryDetailExperiment)
  if (!hasShorts || !isShortsReader || !isExperimentActive) return undefined
  return hasPages ? 'pages' : 'strip'
}
