import { selectFfEnableShortsToggle, selectFfExperimentActive, selectFfStoryDetailExperiment } from '@/config'
import { useAppSelector } from '@/data/hooks'
import { selectShortsEnabled } from '@/data/settings'

/** How the story shorts stand below a story: as a strip or one a page; not at all without the experiment. */
export function useShortsBelow(): 'strip' | 'pages' | undefined {
  const hasShorts = useAppSelector(selectFfEnableShortsToggle)
  const isShortsReader = useAppSelector(selectShortsEnabled)
  const isExperimentActive = useAppSelector(selectFfExperimentActive)
  const hasPages = useAppSelector(selectFfStoryDetailExperiment)
  if (!hasShorts || !isShortsReader || !isExperimentActive) return undefined
  return hasPages ? 'pages' : 'strip'
}
