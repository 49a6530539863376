import { useAppSelector } from '@/data/hooks'
import { selectShortsEnabled, selectStoryShortsOnboardingSeen } from '@/data/settings'

/** The introduction to the story shorts covers the app, or will soon: no hint shows before it has gone. */
export function useIsIntroductionDue(): boolean {
  const isShortsReader = useAppSelector(selectShortsEnabled)
  const isIntroduced = useAppSelector(selectStoryShortsOnboardingSeen)
  return isShortsReader && !isIntroduced
}
