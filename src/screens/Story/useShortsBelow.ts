import { selectFfEnableShortsToggle, selectFfExperimentActive, selectFfStoryDetailExperiment } from '@/config'
import { useAppSelector } from '@/data/hooks'
import { selectShortsEnabled } from '@/data/settings'

/**
 * How story shorts are shown below a story: in a strip, or one on each page. Undefined without the experiment, and for
 * readers who do not use story shorts.
 */
export function useShortsBelow(): 'strip' | 'pages' | undefined {
  const hasShorts = useAppSelector(selectFfEnableShortsToggle)
  const isShortsReader = useAppSelector(selectShortsEnabled)
  const isExperimentActive = useAppSelector(selectFfExperimentActive)
  const hasPages = useAppSelector(selectFfStoryDetailExperiment)
  if (!hasShorts || !isShortsReader || !isExperimentActive) return undefined
  return hasPages ? 'pages' : 'strip'
}
