import {
  selectFfEnableShortsToggle,
  selectFfExperimentActive,
  selectFfStoryDetailExperiment,
  useFlag,
} from '@/config'
import { useAppSelector } from '@/data/hooks'
import { selectShortsEnabled } from '@/data/settings'

/** How the story shorts stand below a story: as a strip or one a page; not at all without the experiment. */
export function useShortsBelow(): 'strip' | 'pages' | undefined {
  const hasShorts = useFlag(selectFfEnableShortsToggle)
  const isShortsReader = useAppSelector(selectShortsEnabled)
  const isExperimentActive = useFlag(selectFfExperimentActive)
  const hasPages = useFlag(selectFfStoryDetailExperiment)
  if (!hasShorts || !isShortsReader || !isExperimentActive) return undefined
  return hasPages ? 'pages' : 'strip'
}
