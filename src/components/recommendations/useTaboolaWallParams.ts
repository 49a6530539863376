import { selectTaboolaParamsList } from '@/config'
import { selectDebugTaboolaParamsList, selectShouldOverrideTaboola } from '@/data/debug'
import { useAppSelector } from '@/data/hooks'

/** Recommendation placements of a section, unless a developer has replaced them in the debug settings. */
export function useTaboolaWallParams(section?: string) {
  const isOverridden = useAppSelector(selectShouldOverrideTaboola)
  const debugParams = useAppSelector(selectDebugTaboolaParamsList)
  const params = useAppSelector(() => selectTaboolaParamsList(section))
  return { taboolaParamsList: isOverridden ? debugParams : params }
}
